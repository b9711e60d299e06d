export type ListName = 'MaintainAuditList' | 'MaintainRecordList' | 'TurntableAuditList' | 'TurntableRecordList';

interface List {
  title: string;
  /** Told of a rejection. */
  reloadsOn: 'refreshMaintainAudit' | 'refreshTurntableAuditList';
  /** Asks for the reason; without it nothing can be decided. */
  rejectScreen?: 'MaintenanceDiskReject' | 'TurntableAuditReject';
}

/** All four show the same applications. */
export const lists: Record<ListName, List> = {
  MaintainAuditList: {
    title: '维护盘审核',
    reloadsOn: 'refreshMaintainAudit',
    rejectScreen: 'MaintenanceDiskReject',
  },
  MaintainRecordList: { title: '维护盘记录', reloadsOn: 'refreshMaintainAudit' },
  TurntableAuditList: {
    title: '转盘审核',
    reloadsOn: 'refreshTurntableAuditList',
    rejectScreen: 'TurntableAuditReject',
  },
  TurntableRecordList: { title: '转盘记录', reloadsOn: 'refreshMaintainAudit' },
};
