/*
 * Holds for each list what sets it apart: captions, renewal event, slice keys and the two loading
 * actions. StoredList picks an entry by name and uses its keys directly on the slice, so they must
 * match the slice's spelling. The constant assertion keeps them as literal types, which lets the
 * compiler check that use.
 */
import { reportTabActions } from '@/store/actions/reportTabActions';

const { refreshReportList, loadReportList, refreshNewTakeList, loadNewTakeList } = reportTabActions;
const { refreshSubscribeList, loadSubscribeList } = reportTabActions;

/** The names under which the slice and the other screens know the three lists. */
export const reportLists = {
  Report: {
    title: '报备',
    event: 'refreshReportList',
    daysField: 'createTime',
    daysPanel: 'createTimeModalVisibleReport',
    statusPanel: 'filterModalVisibleReport',
    statusTitle: '报备单状态',
    refresh: refreshReportList,
    loadNext: loadReportList,
  },
  NewTake: {
    title: '带看',
    event: 'refreshNewTakeList',
    daysField: 'takeLookTime',
    daysPanel: 'takeLookTimeModalVisibleNewTake',
    statusPanel: 'filterModalVisibleNewTake',
    statusTitle: '带看状态',
    refresh: refreshNewTakeList,
    loadNext: loadNewTakeList,
  },
  Subscribe: {
    title: '认购',
    event: 'refreshSubscribeList',
    daysField: 'takeLookTime',
    daysPanel: 'takeLookTimeModalVisibleSubscribe',
    statusPanel: 'filterModalVisibleSubscribe',
    statusTitle: '认购状态',
    refresh: refreshSubscribeList,
    loadNext: loadSubscribeList,
  },
} as const;

/**
 * Kept by hand beside the object: a list added above does not appear here by itself.
 */
export const listNames = ['Report', 'NewTake', 'Subscribe'] as const;
