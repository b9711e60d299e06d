/**
 * The query stays live, so slideTime reads the current setting at each call.
 */
const lessMotion = window.matchMedia('(prefers-reduced-motion: reduce)');

export const watchLessMotion = () => {};

export const slideTime = (milliseconds: number) => (lessMotion.matches ? 0 : milliseconds);
