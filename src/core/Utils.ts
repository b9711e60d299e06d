import * as chineseNumerals from './utils/chineseNumerals';
import * as dates from './utils/dates';
import * as filters from './utils/filters';
import * as houseDictionaries from './utils/houseDictionaries';
import * as houseTags from './utils/houseTags';
import * as idCard from './utils/idCard';
import * as money from './utils/money';
import * as newHomeDictionaries from './utils/newHomeDictionaries';
import * as projectAlbums from './utils/projectAlbums';
import * as query from './utils/query';
import * as signature from './utils/signature';
import * as statusDictionaries from './utils/statusDictionaries';
import * as text from './utils/text';

/** The formats and dictionaries that every area shares. */
export const Utils = {
  ...chineseNumerals,
  ...dates,
  ...filters,
  ...houseDictionaries,
  ...houseTags,
  ...idCard,
  ...money,
  ...newHomeDictionaries,
  ...projectAlbums,
  ...query,
  ...signature,
  ...statusDictionaries,
  ...text,
};
