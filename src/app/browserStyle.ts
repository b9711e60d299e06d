import { Platform } from 'react-native';

/**
 * Browsers other than Apple's would take digits and letters from a Latin font and the rest from a Chinese one, which
 * stand at different heights. Here the first font they know of the system's list is a Chinese one.
 */
const fonts = [
  { weight: '100 500', names: ['Noto Sans CJK SC', 'Noto Sans SC', 'Microsoft YaHei'] },
  { weight: '501 900', names: ['Noto Sans CJK SC Bold', 'Noto Sans SC Bold', 'Microsoft YaHei Bold'] },
].map(({ weight, names }) => {
  const src = names.map((font) => `local("${font}")`).join(',');
  return `@font-face{font-family:"Segoe UI";font-weight:${weight};src:${src}}`;
});

/** Fields show by their own look that they are being typed in. */
const noFrame = 'input:focus,textarea:focus{outline:none}';

/** A double click would mark the text of what is tapped. */
const controls = ['button', 'tab', 'switch', 'checkbox', 'radio'].map((role) => `[role="${role}"]`).join(',');
const noMarking = `button,${controls}{-webkit-user-select:none;user-select:none}`;

if (Platform.OS === 'web') {
  const style = document.createElement('style');
  style.textContent = [...fonts, noFrame, noMarking].join('');
  document.head.append(style);
}
