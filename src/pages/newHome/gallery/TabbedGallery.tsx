/*
 * Shows one group of a gallery at a time under a row of tabs, either as house-type cards or as
 * plain pictures. The tabs, the strip and the picture callback share the `selected` index. A
 * tapped tab first sends the strip back to its start, and a timer then swaps the group.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { firstOfGroup } from '@/component/shared/photos/albumGroups';
import { watermark } from '@/core/watermark';
import type { HouseTypeItem } from '@/services/newHomeRecords';
import { COMPRESSING, type ProjectAlbumGroup } from '../projectAlbum';
import { GroupTabs } from './GroupTabs';
import { HouseTypeCard } from './HouseTypeCard';
import { PictureStrip, Strip } from './PictureStrip';

/** The house types with so many rooms. */
export interface HouseTypeGroup {
  name: string;
  imageList: HouseTypeItem[];
}

type Props =
  | {
      /** House types on cards; else plain pictures. */
      informationShow: true;
      data: readonly HouseTypeGroup[];
      /** The project, for uploads. */
      houseId: string;
      clickCallBack: (item: HouseTypeItem) => void;
    }
  | {
      informationShow?: false;
      data: readonly ProjectAlbumGroup[];
      /** `picture` counts over all groups. */
      clickCallBack: (group: number, picture: number) => void;
    };

/** So long the strip takes back to its start, before it shows another group. */
const WAY_BACK = 350;

/** Tabs over a strip that shows one group at a time. */
export function TabbedGallery(props: Props) {
  const [selected, setSelected] = useState(0);
  const strip = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a pending swap on unmount, so that the timer doesn't set state on a gallery that is
  // gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Stands below the hooks, which must run in the same order even while there is no data.
  if (!props.data.length) return null;

  const select = (group: number) => {
    strip.current?.scrollTo({ x: 0, animated: true });
    // A second tap within the 350 ms replaces the first: tab 1 and then tab 2 shows group 2 alone.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setSelected(group), WAY_BACK);
  };

  // A house-type group named "3" with two items gets the tab "3居(2)"; without the unit it would
  // read "3(2)".
  const unit = props.informationShow ? '居' : '';
  let content: ReactNode;
  if (props.informationShow) {
    content = (
      <Strip ref={strip}>
        {props.data[selected]?.imageList.map((item, place) => (
          <HouseTypeCard
            key={item.id}
            item={item}
            place={place}
            houseId={props.houseId}
            onPress={() => props.clickCallBack(item)}
          />
        ))}
      </Strip>
    );
  } else {
    const { data, clickCallBack } = props;
    // When `data` shrinks, `selected` may point past its end; the strip is then empty instead of
    // throwing.
    const { imageList = [], video } = data[selected] ?? {};
    content = (
      <PictureStrip
        ref={strip}
        pictures={imageList}
        size={watermark.default.s}
        hasVideo={Boolean(video?.length)}
        onPress={(place) =>
          imageList[place] ? clickCallBack(selected, firstOfGroup(data, selected) + place) : Toast.show(COMPRESSING)
        }
      />
    );
  }

  return (
    <>
      <GroupTabs
        labels={props.data.map(({ name, imageList }) => `${name}${unit}(${imageList.length})`)}
        current={selected}
        onChange={select}
      />
      {content}
    </>
  );
}
