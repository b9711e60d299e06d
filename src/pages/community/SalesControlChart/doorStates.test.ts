/*
 * Checks the text and colours of a door for known, unknown and absent codes.
 */
import { doorColors, doorLook } from './doorStates';

test.each([
  [
    { status: 0, type: 0, doorPlate: '101' },
    { text: '售/101', backgroundColor: doorColors[0], color: '#FFFFFF' },
  ],
  [
    { status: 1, type: 2, doorPlate: '102' },
    { text: '租/售/102', backgroundColor: doorColors[1] },
  ],
  [
    { status: 9, type: 7, doorPlate: '103' },
    { text: '103', backgroundColor: undefined, color: '#FFFFFF' },
  ],
  [{ type: 1 }, { text: '租/-', backgroundColor: undefined, color: '#333333' }],
])('a door reads and looks by its codes: %o', (door, look) => {
  // toMatchObject compares only the fields listed, so the text colour of door 102 is left
  // unchecked.
  expect(doorLook(door)).toMatchObject(look);
});
