const RATE = 8000;
const HEADER = 44;
/** In hertz; they speak in turn. */
const VOICES = [125, 205];
const TURN = 3;

/** Calls are recorded as `recording-12`, which takes 12 seconds. */
export const secondsOf = (id: string) => Number(/^recording-(\d{1,3})$/.exec(id)?.[1] ?? 0);

/** Two people on the phone, heard through a wall, as a WAV file. */
export function recordingOf(seconds: number) {
  const file = Buffer.alloc(HEADER + seconds * RATE);
  file.write('RIFF');
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write('data', 36);
  file.writeUInt32LE(seconds * RATE, 40);
  for (let index = 0; index < seconds * RATE; index += 1) {
    const time = index / RATE;
    const pitch = VOICES[Math.floor(time / TURN) % VOICES.length] * (1 + 0.06 * Math.sin(time * 5));
    const syllable = Math.max(0, Math.sin(time * 24)) * Math.max(0, Math.sin((time % TURN) * (Math.PI / TURN)));
    const sound = Math.sin(2 * Math.PI * pitch * time) + 0.5 * Math.sin(4 * Math.PI * pitch * time);
    file[HEADER + index] = 128 + Math.round(50 * syllable * sound);
  }
  return file;
}
