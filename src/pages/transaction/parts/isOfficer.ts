import { AppStorage } from '@/core/AppStorage';

/** The user leads transfers. */
export const isOfficer = () => AppStorage.get('Role') === 'QZ';
