/** Pictures of one kind or room; an album shows its groups one after the other. */
export interface AlbumGroup {
  name: string;
  /** What a picture stands for. */
  type?: 'video' | 'vr' | 'image';
  /** Addresses. */
  imageList: readonly string[];
}

export const allPictures = (groups: readonly AlbumGroup[]) => groups.flatMap(({ imageList }) => imageList);

/** The place of a group's first picture among all. */
export const firstOfGroup = (groups: readonly AlbumGroup[], group: number) =>
  allPictures(groups.slice(0, group)).length;

/** The group that a picture belongs to. */
export const groupOfPicture = (groups: readonly AlbumGroup[], picture: number) =>
  Math.max(
    groups.findIndex((_, group) => picture < firstOfGroup(groups, group + 1)),
    0,
  );
