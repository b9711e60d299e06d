/*
 * Shows one picked film in a player, or a pressable box that asks for one when there is none. The
 * parent owns the film and the upload; only the wish to play is kept here, and it goes to the
 * player as isPaused and comes back through onPlayingChange. While an upload runs, the film is
 * held paused, its delete button is gone and a dark layer with a spinner lies over it.
 */
import Upload from 'lucide-react-native/icons/upload';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { VideoPlayer } from '@/component/shared/media/VideoPlayer';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LIMITS } from './filmRules';

interface Props {
  film?: { url: string; thumb?: string };
  isUploading: boolean;
  onAdd: () => void;
  /** Left out while the film is being saved. */
  onDelete?: () => void;
}

/** The film as it will be seen; without one, the place to add it. */
export function FilmBox({ film, isUploading, onAdd, onDelete }: Props) {
  // Starts false, so a newly picked film stands paused until the player reports that it plays.
  const [playVideoState, setPlayVideoState] = useState(false);
  if (!film) {
    return (
      <Pressable style={[styles.box, styles.empty]} onPress={onAdd} accessibilityRole="button">
        <Upload size={scaleSize(56)} color={TEXT_COLOR.THEME} strokeWidth={1.5} />
        <Text style={styles.hint}>{LIMITS}</Text>
      </Pressable>
    );
  }
  // The address is the player's key, so another film gets a fresh player instead of taking over
  // the position of the former one.
  return (
    <View style={styles.box}>
      <VideoPlayer
        key={film.url}
        {...film}
        isInPage
        progress="time"
        isPaused={!playVideoState || isUploading}
        marksPause={!isUploading}
        onPlayingChange={setPlayVideoState}
      />
      {onDelete && !isUploading && (
        <IconButton
          icon={X}
          label="删除视频"
          size={32}
          color="#FFFFFF"
          style={styles.delete}
          onPress={() => {
            // This component stays mounted when its film is taken away. Without the reset, a film
            // deleted while playing would leave true behind, and the next one picked would start
            // by itself.
            setPlayVideoState(false);
            onDelete();
          }}
        />
      )}
      {isUploading && (
        <View style={styles.uploading}>
          <ActivityIndicator size="large" color="#FFFFFF" />
          <Text style={styles.uploadingText}>正在上传视频...</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: scaleSize(640), marginVertical: scaleSize(28), borderRadius: scaleSize(16), overflow: 'hidden' },
  empty: {
    height: scaleSize(320),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  delete: {
    position: 'absolute',
    top: scaleSize(16),
    right: scaleSize(16),
    padding: scaleSize(8),
    borderRadius: scaleSize(24),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  uploading: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  uploadingText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFFFFF' },
});
