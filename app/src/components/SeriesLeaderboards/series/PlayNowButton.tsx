/*
 * Starts playNow for a sport on the first tap, then stays dimmed and disabled.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { Sport } from '@/core/records/matches';
import { useAppDispatch } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { playNow } from './playNow';

/** It leaves its screen, so it works once. */
export function PlayNowButton({ sportsType }: { sportsType: Sport }) {
  const dispatch = useAppDispatch();
  // Nothing sets this back to false, so the button becomes usable again only when it is mounted
  // anew.
  const [isTapped, setTapped] = useState(false);
  return (
    <TouchableOpacity
      role="button"
      disabled={isTapped}
      onPress={() => {
        // Set before playNow starts, so the button is locked while that runs. The outcome isn't
        // awaited, and the lock doesn't depend on it.
        setTapped(true);
        void playNow(dispatch, sportsType);
      }}
      style={[styles.button, isTapped && styles.used]}
    >
      <CardText weight="bold" size={12} color={colors.textBlack}>
        PLAY NOW
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 5,
    backgroundColor: colors.bgYellow,
  },
  used: { opacity: 0.5 },
});
