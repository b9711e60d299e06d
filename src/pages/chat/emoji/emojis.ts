export interface EmojiEntry {
  id: number;
  data: string;
}

const FACES = `
  😀 😃 😄 😁 😆 😅 😂 🤣 ☺️ 😊 😇 🙂 🙃 😉 😌 😍 🥰 😘 😗 😙 😚 😋 😛 😝 😜 🤪 🤨 🧐 🤓 😎
  🤩 🥳 😏 😒 😞 😔 😟 😕 🙁 ☹️ 😣 😖 😫 😩 🥺 😢 😭 😤 😠 😡 🤬 🤯 😳 🥵 🥶 😱 😨 😰 😥 😓
  🤗 🤔 🤭 🤫 🤥 😶 😐 😑 😬 🙄 😯 😦 😧 😮 😲 🥱 😴 🤤 😪 😵 🤐 🥴 🤢 🤮 🤧 😷 🤒 🤕 🤑 🤠`;

export const emojis: EmojiEntry[] = FACES.trim()
  .split(/\s+/)
  .map((data, id) => ({ id, data }));

/** Every set has as many; their pictures are still to be drawn, so a tap on one does nothing. */
export const STICKERS = 48;
