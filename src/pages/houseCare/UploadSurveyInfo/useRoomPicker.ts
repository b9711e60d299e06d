/*
 * Returns a function that asks for one level of a photo's room, 0 to 2, and reports the choice
 * through `change`. `roomLevels` supplies the options, which depend on the levels above, so a
 * missing one ends in a toast.
 */
import { useRef } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { usePickers } from '@/component/shared/pickers/usePickers';
import type { SurveyDescription } from '@/services/houseSurveyService';
import { roomLevels, type SurveyPicture } from './surveyPictures';

/** The wheel for what a photo shows, level by level. It opens on what was chosen last there, for whichever photo. */
export function useRoomPicker(
  tree: SurveyDescription[],
  change: (picture: SurveyPicture, entries: Partial<SurveyPicture>) => void,
) {
  const { pick } = usePickers();
  // Holds names by level key, since the wheel is opened with names; a change needs no new render.
  const lastChosen = useRef<Record<string, string>>({});

  return async (picture: SurveyPicture, level: number) => {
    if (!tree.length) return;
    const levels = roomLevels(tree, picture);
    const missing = levels.slice(0, level).find(({ chosen }) => !chosen);
    if (missing) return void Toast.show(`请先选择${missing.title}`);

    const { key, title, options } = levels[level];
    if (!options.length) return void Toast.show(`暂无可选${title}`);
    const names = options.map(({ name }) => name);
    const choice = await pick({ title, data: [names], selected: [lastChosen.current[key] ?? ''] });
    if (!choice) return;
    lastChosen.current[key] = names[choice.indexes[0]];
    // Lower choices belong to the old parent: choosing at level 0 zeroes name and description, at
    // level 2 nothing.
    const below = levels.slice(level + 1).map((lower) => [lower.key, 0]);
    change(picture, { ...Object.fromEntries(below), [key]: options[choice.indexes[0]].index });
  };
}
