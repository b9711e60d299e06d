const suzhou = [
  '工业园区',
  '姑苏区',
  '吴中区',
  '相城区',
  '吴江区',
  '高新区',
  '常熟市',
  '昆山市',
  '太仓市',
  '张家港市',
  '吴中经济开发区',
  '太湖国家旅游度假区',
  '吴县市城区',
];

const districts: Record<string, string[] | undefined> = {
  320500: suzhou,
  320583: suzhou,
  320582: suzhou,
  320200: ['无锡市'],
  330100: ['杭州市'],
  330122: ['桐庐市'],
  340300: ['蚌埠市'],
  370200: ['青岛市'],
  410600: ['鹤壁市'],
  500000: ['重庆市'],
  130500: ['邢台市'],
};

/** What can be chosen in a rental contract. */
export const leaseDictionaries = {
  /** The districts that a house can belong to, by the city's area code. */
  administrativeRegion: (code: string | number | null = null) => districts[String(code)] ?? null,

  rentPayTypeArr: [
    { value: 1, text: '现金' },
    { value: 2, text: '银行汇款' },
    { value: 3, text: '转账支票' },
  ],

  /** What one of the parties pays beside the rent. */
  expenseBearingItems: [
    { key: 'A', name: '水费' },
    { key: 'B', name: '电费' },
    { key: 'C', name: '电话费' },
    { key: 'D', name: '电视收视费' },
    { key: 'E', name: '燃气费' },
    { key: 'F', name: '物业管理费' },
    { key: 'G', name: '房屋租赁税费' },
    { key: 'H', name: '卫生费' },
    { key: 'I', name: '上网费' },
    { key: 'J', name: '车位费' },
    { key: 'K', name: '室内设施维修费' },
    { key: 'L', name: '其他' },
  ],
};
