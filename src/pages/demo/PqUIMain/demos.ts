/**
 * One row of the demo menu: what it says, where it leads and what it hands over.
 */
interface Demo {
  /**
   * Also the React key of the row in PqUIMain, so it must be unique in the list.
   */
  text: string;
  /**
   * Left out for ModalBox, whose row is shown but leads nowhere.
   */
  route?: string;
  params?: object;
}

/**
 * Rows may share a route and differ by params. For PqAction the actionType has to be a key of its
 * table: 'Toast' brings up ToastDemo, while an unknown one would show a bare header. The order
 * here is the order on screen.
 */
export const demos: Demo[] = [
  {
    text: '学院小程序调试',
    route: 'PqAction',
    params: { actionType: 'miniAppPay', pageName: '学院小程序调试' },
  },
  { text: '在线客服', route: 'PqAction', params: { actionType: 'onlineService', pageName: '在线客服' } },
  { text: 'Button', route: 'PqButton' },
  { text: 'Dialog', route: 'PqAction', params: { actionType: 'Dialog' } },
  { text: 'Toast', route: 'PqAction', params: { actionType: 'Toast' } },
  { text: 'Divider', route: 'PqAction', params: { actionType: 'Divider' } },
  { text: 'CheckBox', route: 'PqCheckBox' },
  { text: 'Circle 进度条', route: 'PqAction', params: { actionType: 'Circle' } },
  { text: 'ModalBox' },
  { text: '筛选演示', route: 'FilterDemo' },
  { text: '表单演示', route: 'FormDemo' },
  {
    text: 'DragSort 拖拽测试',
    route: 'DragSortDemo',
    params: { pageName: 'DragSort 拖拽测试', actionType: 'DragSort' },
  },
  { text: 'BigList 演示', route: 'DragSortDemo', params: { pageName: 'BigList 演示', actionType: 'BigList' } },
  { text: 'PQWebView', route: 'PQNWebView' },
  { text: '共享组件', route: 'PartsDemo' },
  { text: '审批', route: 'ApprovalDemo' },
  { text: '分享', route: 'SharingDemo' },
  { text: '表格', route: 'TableDemo' },
  { text: '图表', route: 'FiguresDemo' },
  { text: 'PDF 预览', route: 'PdfDemo' },
  { text: '录音播放', route: 'RecordingsDemo' },
  { text: '二维码与截图', route: 'SnapshotDemo' },
  { text: '详情页', route: 'DetailsDemo' },
  { text: '详情页（无图）', route: 'DetailsDemo', params: { hasPicture: false } },
  { text: '嵌套滚动', route: 'PqAction', params: { pageName: '嵌套滚动 演示', actionType: 'NestedScrolling' } },
];
