import { useAppSelector } from '@/store/appStore';

/** Whether the user has chosen large texts. */
export const useCareMode = () => useAppSelector(({ app }) => app.appTheme !== 'default');
