import { AppStorage } from '@/core/AppStorage';

/** They work for the network outside its stores, where nothing of theirs is counted. */
const NOT_COUNTED = ['TZZY', 'TZZJ'];

/** Whether the signed-in user has counts for `WorkCounts`. */
export const isCounted = () => !NOT_COUNTED.includes(AppStorage.get('Role') ?? '');
