/** Titles come with stray blanks and line breaks. */
export const scriptTitle = (title = '') => title.replace(/\s/g, '');

const ONE_LINE = 15;

export const isLongTitle = (title: string) => scriptTitle(title).length > ONE_LINE;
