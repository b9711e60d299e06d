/*
 * Serves scripts for short videos and checks a text for forbidden words. Lists and details share
 * rowOf, so a script shows its title, count and tags in the same form in both; the world holds the
 * scripts and their counts.
 */
import { DEFAULT_API } from '@/core/api';
import type { ScriptDetail, ScriptQuery, ScriptRow, ScriptType, TextCheck } from '@/services/videoToolRecords';
import { type Area, pageOf } from '../area';
import { textEntered } from '../entered';
import { forbiddenIn } from '../world/forbiddenWords';
import { videoScripts } from '../world/videoScripts';

/**
 * rowOf reads the fields unchecked, so find must not give undefined for an unknown id.
 */
type Script = ReturnType<ReturnType<typeof videoScripts>['find']>;

const rowOf = ({ id, title, views, tags }: Script): ScriptRow => ({
  scriptId: id,
  scriptTitle: title,
  viewNumber: views,
  tagList: tags.map((scriptTag) => ({ scriptTag })),
});

/** What helps in making short videos: scripts, and the words that they may not hold. */
export const videoToolsArea: Area = ({ post, world }) => {
  const scripts = () => videoScripts(world);

  post(DEFAULT_API.POST_SCRIPT_LIST_TYPE, (): ScriptType[] =>
    scripts().types.map(({ id, name }) => ({ scriptTypeId: id, scriptTypeName: name })),
  );
  // The type is taken out, and what is left of the body goes to pageOf as the page wanted.
  post<ScriptQuery>(DEFAULT_API.POST_SCRIPT_PAGE, ({ body: { scriptTypeId, ...page } }) =>
    pageOf(scripts().of(scriptTypeId), page, rowOf),
  );
  post<{ scriptId: string; isMark?: number }>(DEFAULT_API.POST_SCRIPT_DATEIL, ({ user, body }): ScriptDetail => {
    const script = scripts().find(body.scriptId);
    // Counted before the row is built, so the answer already includes this view.
    if (body.isMark === 1) scripts().view(script, user);
    const { prop, actor, place, duration, text } = script;
    return { ...rowOf(script), prop, actor, place, duration, barrage: text };
  });

  post(DEFAULT_API.GET_VALIDATE_TEXT, ({ body }): TextCheck => {
    const text = textEntered(body.text);
    const filterList = forbiddenIn(text);
    // flg is true when something forbidden was found, not when the text passes.
    return { flg: filterList.length > 0, filterList };
  });
};
