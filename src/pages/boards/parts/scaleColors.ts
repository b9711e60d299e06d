/** The same in the cards and in the tables of stores and staff. */
export const scaleColors = { staff: '#1677FF', joined: '#3CB298', left: '#F5A623', grown: '#FF6010' };
