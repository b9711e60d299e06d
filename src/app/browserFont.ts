import { Platform } from 'react-native';

/**
 * Browsers other than Apple's would take digits and letters from a Latin font and the rest from a Chinese one, which
 * stand at different heights. Here the first font they know of the system's list is a Chinese one.
 */
const css = [
  { weight: '100 500', fonts: ['Noto Sans CJK SC', 'Noto Sans SC', 'Microsoft YaHei'] },
  { weight: '501 900', fonts: ['Noto Sans CJK SC Bold', 'Noto Sans SC Bold', 'Microsoft YaHei Bold'] },
].map(({ weight, fonts }) => {
  const src = fonts.map((font) => `local("${font}")`).join(',');
  return `@font-face{font-family:"Segoe UI";font-weight:${weight};src:${src}}`;
});

if (Platform.OS === 'web') {
  const style = document.createElement('style');
  style.textContent = css.join('');
  document.head.append(style);
}
