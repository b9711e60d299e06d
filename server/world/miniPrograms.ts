import type { MiniAppPackage } from '@/services/baseService';

/** The packaged mini-programs by name. */
export const miniPrograms: MiniAppPackage = {};
