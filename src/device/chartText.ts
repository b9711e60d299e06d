interface Look {
  size?: number;
  color?: string;
  isBold?: boolean;
}

/** The looks in use, by the names that texts call them. */
export const looks: Record<string, { fontSize?: number; fontWeight?: 'bold'; fill?: string }> = {};

/** A piece of a tooltip's text in a look of its own. Braces would end it. */
export function chartText(text: string | number, { size, color, isBold }: Look) {
  const name = `look_${[size, color, isBold].join('_').replace(/\W/g, '')}`;
  looks[name] ??= { fontSize: size, fill: color, fontWeight: isBold ? 'bold' : undefined };
  return `{${name}|${String(text).replace(/\{/g, '｛').replace(/\}/g, '｝')}}`;
}
