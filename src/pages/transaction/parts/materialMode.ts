/** `upLoadType` of the list of materials: what may be done with it. */
export const materialMode = { submit: 1, modify: 2, view: 3 } as const;
