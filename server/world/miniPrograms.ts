interface MiniProgram {
  id: string;
  name: string;
  version: string;
}

/** The packaged mini-programs, by the names the app opens them with. */
export const miniPrograms = {
  'oa-mini': { id: 'mini-oa', name: '流程审批', version: '2.6.1' },
  'quotation-mini': { id: 'mini-quotation', name: 'Pelqo行情', version: '1.9.0' },
  'tools-mini': { id: 'mini-tools', name: '调查问卷', version: '1.2.4' },
  'college-mini': { id: 'mini-college', name: '学院', version: '3.0.2' },
  'zizi-v': { id: 'mini-partner', name: '合伙人计划', version: '1.4.0' },
} satisfies Record<string, MiniProgram>;
