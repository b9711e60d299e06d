/*
 * Loads one letter by its id and shows its state, related house and customer, text, pictures and
 * receivers. Once the letter has arrived, an event tells the list behind that it was read, so the
 * list can renew its unread row. LoadedRecord stands in for the body until there is a record. Of
 * the blocks, only the one about house and customer folds.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Cell, ImagePreview } from '@/component/PQComponent';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';

import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { type PrivateLetterDetail, privateLetterApi } from '@/services/privateLetterService';
import { LetterBlock } from './LetterBlock';
import { LetterTitle } from './LetterTitle';
import { Receivers } from './Receivers';

export default function MessagePrivateLetterDetail({ params: { id } }: ScreenProps<{ id: string }>) {
  const load = useLoad(() => privateLetterApi.getPrivateLetterDetail(id), [id]);
  // The record decides the page's layout, the status decides when the letter counts as opened.
  const { data: letter, status } = load;
  const isOpened = status === 'ready';
  // Waits for the answer, so a letter that failed to load is not reported as read. The list checks
  // the id and the unread state itself, so sending the event twice for one letter costs no extra
  // reload once the row is up to date.
  useEffect(() => {
    if (isOpened) events.emit('PrivateLetterRead', id);
  }, [isOpened, id]);

  // Scrolling and the grey gaps between blocks begin with the record; before that the page holds
  // just the loading or failure view.
  return (
    <Page title="私信详情" scroll={Boolean(letter)} style={letter && styles.page}>
      <LoadedRecord load={load} skeleton="noImgdetails">
        {(record) => <Letter letter={record} />}
      </LoadedRecord>
    </Page>
  );
}

/**
 * The pictures use a conditional with null because a bare && would yield 0 for an empty array, and
 * React Native does not accept a number outside a Text.
 */
const Letter = ({ letter }: { letter: PrivateLetterDetail }) => (
  <>
    <View style={styles.head}>
      <LetterTitle letter={letter} />
      <Cell title="创建时间：" content={letter.createTime} />
    </View>
    <Resources letter={letter} />
    <LetterBlock title="私信内容">
      <Text style={styles.text}>{letter.content}</Text>
      {letter.images?.length ? <Pictures images={letter.images} /> : null}
    </LetterBlock>
    <LetterBlock title="接受人">
      <Receivers receivers={letter.receivers} />
    </LetterBlock>
  </>
);

/** The house and the customer the letter is about, folded away at first. */
function Resources({ letter: { houseInfo, customerInfo } }: { letter: PrivateLetterDetail }) {
  // Held here and not in LetterBlock, which merely shows what it is given. It starts folded on
  // each visit.
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronDown : ChevronUp;
  return (
    <LetterBlock
      title="资源信息"
      right={<Arrow size={scaleSize(48)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />}
      onPress={() => setOpen(!isOpen)}
      isOpen={isOpen}
    >
      <Cell title="房源信息：" content={houseInfo || '-'} numberOfLines={20} style={styles.resource} />
      <Cell title="客源信息：" content={customerInfo || '-'} numberOfLines={20} style={styles.resource} />
    </LetterBlock>
  );
}

/**
 * A tap opens the viewer on the whole set at the tapped position. The index counts from 0 and the
 * spoken label from 1, so the first picture is read as 图片1. The address is the key, so it has to
 * be unique within a letter.
 */
const Pictures = ({ images }: { images: string[] }) => (
  <View style={styles.pictures}>
    {images.map((uri, index) => (
      <Pressable
        key={uri}
        onPress={() => ImagePreview.show({ images, index })}
        accessibilityRole="button"
        accessibilityLabel={`图片${index + 1}`}
      >
        <NetworkPicture uri={uri} style={styles.picture} />
      </Pressable>
    ))}
  </View>
);

/** Rounded down: four that are a trifle wider than the row would wrap. */
const PICTURE = Math.floor((deviceWidth - scaleSize(120)) / 4);

/**
 * The 120 taken off the device width for PICTURE is the block's padding of 24 on both sides plus
 * three gaps of 24: 48 + 72. A change to either the padding here or in LetterBlock, or to the gap,
 * has to be carried over there.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  head: {
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(28),
    paddingBottom: scaleSize(12),
    backgroundColor: '#FFFFFF',
  },
  resource: { alignItems: 'flex-start' },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: '400',
    lineHeight: scaleSize(48),
    color: TEXT_COLOR.T_333,
  },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(24), marginTop: scaleSize(24) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: scaleSize(8), backgroundColor: '#F1F2F4' },
});
