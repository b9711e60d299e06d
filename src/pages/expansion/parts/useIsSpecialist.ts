import { useState } from 'react';
import { AppStorage } from '@/core/AppStorage';

/** Whether the user hands companies and stores in, rather than judging them. */
export const useIsSpecialist = () => useState(() => AppStorage.get('Role') === 'TZZY')[0];
