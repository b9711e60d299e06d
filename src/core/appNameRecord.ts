/**
 * Holds the app's name and display name, here the same text.
 */
export const appNameRecord = { name: 'pqzfApp', displayName: 'pqzfApp' };
