import { AccessibilityInfo } from 'react-native';

let isWanted = false;
const note = (asked: boolean) => {
  isWanted = asked;
};

/** Asks the system whether the user wants less motion, and follows him when he changes his mind. */
export function watchLessMotion() {
  AccessibilityInfo.isReduceMotionEnabled().then(note, () => {});
  AccessibilityInfo.addEventListener('reduceMotionChanged', note);
}

/** How long something may take to slide to its place: no time where the user has asked the system for less motion. */
export const slideTime = (milliseconds: number) => (isWanted ? 0 : milliseconds);
