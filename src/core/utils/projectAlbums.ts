interface Picture {
  imgUrl: string;
  imgTypeName?: string;
  /** In its place, where there is none. */
  imgName?: string;
}

interface Rooms<Model> {
  rooms?: number | string;
  modelList?: Model[];
}

/** The pictures of a project by what they show, in the order in which that first occurs. */
export function restImageList(pictures: readonly Picture[] = []) {
  const groups = new Map<string, string[]>();
  for (const { imgName = '图片', imgTypeName = imgName, imgUrl } of pictures) {
    groups.set(imgTypeName, [...(groups.get(imgTypeName) ?? []), imgUrl]);
  }
  return [...groups].map(([name, imageList]) => ({ name, imageList }));
}

/** The house types of a project by their count of rooms. */
export const resthuxingImageList = <Model extends { rooms?: number | string }>(groups: readonly Rooms<Model>[] = []) =>
  groups.map(({ rooms, modelList = [] }) => ({
    name: String(rooms ?? modelList[0]?.rooms ?? 0),
    imageList: modelList,
  }));
