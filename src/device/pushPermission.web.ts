/** A browser gets no notifications from us, so there is nothing to allow. */
export const isPushAllowed = async () => true;
