/*
 * Turns the codes of a door into its text and colours, using each code as an index into a list.
 */
import type { SalesControlDoor } from '@/services/communityRecords';

/** The colours of a door, by its state of sale. */
export const doorColors = ['#3CB298', '#337DE0', '#F5A623', '#FF6010', '#102779'];

const prefixes = ['售/', '租/', '租/售/'];

/**
 * Code 0 is a valid index, so a plain truthiness test would lose it.
 */
const isKnown = (code: unknown): code is number => code !== undefined && code !== null && code !== '';

export const doorLook = ({ status, type, doorPlate }: SalesControlDoor) => ({
  text: `${isKnown(type) ? (prefixes[type] ?? '') : ''}${doorPlate || '-'}`,
  color: isKnown(status) ? '#FFFFFF' : '#333333',
  backgroundColor: isKnown(status) ? doorColors[status] : undefined,
});
