interface Size {
  width: number;
  height: number;
}

/** A picture keeps its own size unless it is wider than its place. */
export function answerPictureSize({ width, height }: Size, available: number): Size {
  return width > available ? { width: available, height: (height * available) / width } : { width, height };
}
