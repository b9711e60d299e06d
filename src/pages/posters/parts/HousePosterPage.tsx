/*
 * Holds the choices that make up a house poster and hands them to the sheet that draws it. Photos,
 * logos and background index are state of this page, so the choosers above and the poster below
 * show the same selection. Backgrounds decide when the page can be used; profile and share code
 * fill in later. The view behind the poster ref is what the share bar sends or saves.
 */
import Images from 'lucide-react-native/icons/images';
import { type ReactNode, useRef, useState } from 'react';
import type { View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import type { ShareKind } from '@/component/shared/sharing/shareCards';
import { useShareCode } from '@/component/shared/sharing/useShareCode';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useLoad } from '@/core/hooks/useLoad';
import { accountService } from '@/services/accountService';
import { HousePosterSheet } from './HousePosterSheet';
import { loadBackgrounds } from './loadBackgrounds';
import { LogoChooser, LogoRow, useLogos } from './logos';
import { PhotoChooser } from './PhotoChooser';
import { PosterPager } from './PosterPager';

interface Props {
  kind: ShareKind;
  cardId: string;
  whichPage?: number;
  /** Customers see it on the web; the poster then has a code. */
  isPublished: boolean;
  photoGroups: readonly AlbumGroup[];
  format: 'png' | 'jpg';
  /** The poster was sent or saved. */
  onPassedOn?: () => void;
  /** What the house is. */
  children: ReactNode;
}

/**
 * Indexed by kind, so a new ShareKind needs an entry here before loadBackgrounds can be called for
 * it.
 */
const houseTypes = { sale: 1, rent: 2, project: 3 } as const;

/** Makes a poster of a house or a project, with photos and logos of the agent's choice. */
export function HousePosterPage({ kind, cardId, whichPage, isPublished, photoGroups, format, ...props }: Props) {
  const posterBackgroundList = useLoad(() => loadBackgrounds({ type: 0, version: 3, houseType: houseTypes[kind] }), []);
  // A sale or rental passes true on an ordinary load and false on a quiet one; a project passes
  // false either way.
  const { data: profile } = useLoad((isQuiet) => accountService.getUserInfo(kind !== 'project' && !isQuiet), []);
  const { appletCodeImage } = useShareCode({ kind, id: cardId, whichPage, isPublished, isPoster: true });

  const [showChoose, setShowChoose] = useState(true);
  // Kept here and not in PhotoChooser, which is unmounted when the agent folds it away; the
  // selection outlasts that. Until a photo is picked the sheet shows its placeholder.
  const [selectArray, setSelectArray] = useState<string[]>([]);
  const [posterSelectIndex, setPosterSelectIndex] = useState(0);
  // The brand logo is undefined until the profile has loaded. One result feeds both the chooser
  // and the row on the poster, so they cannot drift apart.
  const logos = useLogos(profile?.brandLogo);
  const poster = useRef<View>(null);
  // The question goes to the ConfirmModal, and the rest is spread onto the share bar as its
  // handlers. Sharing and saving both end in onPassedOn.
  const { question, ...ways } = useViewSharing(poster, {
    format,
    onShared: props.onPassedOn,
    onSaved: props.onPassedOn,
  });

  return (
    <Page
      title="生成海报"
      rightIcon={Images}
      rightIconLabel={showChoose ? '收起图片' : '选择图片'}
      isRightIconActive={showChoose}
      rightClick={() => setShowChoose(!showChoose)}
      scroll={Boolean(posterBackgroundList.data)}
      footer={posterBackgroundList.data && <PosterShareBar {...ways} />}
    >
      <LoadedRecord load={posterBackgroundList} skeleton="details">
        {(grounds) => (
          <>
            {showChoose && <PhotoChooser groups={photoGroups} selectArray={selectArray} onChange={setSelectArray} />}
            <LogoChooser {...logos} />
            <PosterPager
              grounds={grounds}
              index={posterSelectIndex}
              onChange={setPosterSelectIndex}
              posterRef={poster}
              renderPoster={(ground, ref) => (
                <HousePosterSheet
                  ref={ref}
                  ground={ground}
                  logos={<LogoRow {...logos} hasLine />}
                  photos={selectArray}
                  appletCodeImage={appletCodeImage}
                >
                  {props.children}
                </HousePosterSheet>
              )}
            />
          </>
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}
