/** How a deposit stands: the name in rows, its colour, and the name in the filter. */
const statuses = [
  { status: 1, label: '起草中', color: '#FF6010', option: '起草' },
  { status: 4, label: '盖章', color: '#F5A623', option: '盖章' },
  { status: 5, label: '签约中', color: '#F5A623', option: '已签约' },
  { status: 8, label: '转合同', color: '#3CB298', option: '转合同' },
  { status: 99, label: '完结', color: '#FFCCC7', option: '完结' },
  { status: -1, label: '无效', color: '#CCCCCC', option: '无效' },
];

export const depositOptions = statuses.map(({ status, option }) => ({ label: option, value: status }));

export function depositStatusText(status?: number) {
  const { label = '', color } = statuses.find((each) => each.status === status) ?? {};
  return { text: label, color };
}
