const LETTERS = 'ABCDEFGHJKLMNPQRSTWXYZabcdefhijkmnprstwxyz0123456789';

export const randomString = (length: number) =>
  Array.from({ length }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');
