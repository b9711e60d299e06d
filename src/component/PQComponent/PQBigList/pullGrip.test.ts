/*
 * Checks that pullGrip asks `canPull` again on the first real move, so a row lifted after the
 * finger went down stops the pull.
 */
import { pullGrip } from './pullGrip';

test('a finger that has lifted a row since it was put down pulls nothing', () => {
  const onMove = jest.fn();
  let isLifted = false;
  const grip = pullGrip(
    () => ({ canPull: () => !isLifted, onMove, onRelease: () => {} }),
    () => ({ atTop: true, atEnd: false }),
  );
  const pull = () => {
    grip.begin({ x: 0, y: 0 });
    return () => grip.move({ x: 0, y: 40 });
  };
  expect(pull()()).toBe(true);
  const move = pull();
  isLifted = true;
  expect(move()).toBe(false);
  // The single call stems from the first pull.
  expect(onMove).toHaveBeenCalledTimes(1);
});
