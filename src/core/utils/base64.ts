/**
 * `atob` gives one character per byte, its code being the byte.
 */
export const base64ToUint8Array = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
