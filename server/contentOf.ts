import { isPicture } from './world/announcementTexts';

/**
 * A text of lines as HTML: "# " begins a heading, "- " a point of a list, and the name of a picture stands for it. The
 * points of a list stand in the source one below the other.
 */
export function contentOf(lines: string[], origin: string) {
  const html = lines.map((line) => {
    if (line.startsWith('# ')) return `<h3>${line.slice(2)}</h3>`;
    if (line.startsWith('- ')) return `<ul><li>${line.slice(2)}</li></ul>`;
    if (isPicture(line)) return `<img src="${origin}/img/${line}?x-oss-process=style/common" alt="">`;
    return `<p>${line}</p>`;
  });
  return html.join('').replaceAll('</ul><ul>', '');
}
