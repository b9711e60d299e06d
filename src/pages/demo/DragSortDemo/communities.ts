/**
 * Builds 17 sample communities from seven names, numbering the repeats: index 7 gives 湖滨四季花园2 and
 * index 14 gives 湖滨四季花园3.
 */
export interface Community {
  id: string;
  name: string;
}

const names = ['湖滨四季花园', '中海湖滨一号', '玲珑湾花园', '星湖国际', '海悦花园', '东湖大郡', '水巷邻里'];

/** Some communities have several parts. */
export const communities: Community[] = Array.from({ length: 17 }, (_, index) => {
  const part = Math.floor(index / names.length);
  const id = `7C1B5D0E-93A4-4F27-8E61-${String(index).padStart(12, '0')}`;
  return { id, name: `${names[index % names.length]}${part ? part + 1 : ''}` };
});
