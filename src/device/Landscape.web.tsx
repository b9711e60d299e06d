import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TurnedContext } from '@/core/hooks/useIsTurned';
import { measured } from '@/core/measured';

/** A browser cannot be turned: its user turns the phone, or reads from the side. */
export function Landscape({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState<{ width: number; height: number }>();
  return (
    <View style={styles.room} onLayout={measured(setRoom)}>
      {room && (
        <View
          style={[
            styles.face,
            {
              width: room.height,
              height: room.width,
              left: (room.width - room.height) / 2,
              top: (room.height - room.width) / 2,
            },
          ]}
        >
          <TurnedContext.Provider value>{children}</TurnedContext.Provider>
        </View>
      )}
    </View>
  );
}

/** The browser takes no movement for itself: it would scroll by its own axes. */
const untouched = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden', backgroundColor: '#FFFFFF' },
  face: { position: 'absolute', transform: [{ rotate: '90deg' }], ...untouched },
});
