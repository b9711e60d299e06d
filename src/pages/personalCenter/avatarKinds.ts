/** The square portrait for lists, and the upright one for cards and posters. */
export type AvatarKind = 1 | 2;

interface AvatarShape {
  name: string;
  /** In points of the picture. */
  width: number;
  height: number;
}

export const avatarKinds: Record<AvatarKind, AvatarShape> = {
  1: { name: '1:1', width: 750, height: 750 },
  2: { name: '3:4', width: 750, height: 1000 },
};

export const uploadedText = (kind: AvatarKind) => `${avatarKinds[kind].name}头像上传成功`;
