/**
 * Both calls resolve at once and change nothing in a browser.
 */
const nothing = async () => undefined;

export const hideSplashScreen = nothing;
export const keepSplashScreen = nothing;
