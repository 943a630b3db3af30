/*
 * Shows the player's picture as a round button that opens the profile popup. Picture and popup
 * both live in the carromPlayer store, so this button only reads the one and dispatches for the
 * other.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { getPlayerProfile, showPlayerProfile } from '@/core/actions/carromPlayerActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';

/** At the left of the header while the carrom lobby is in front. */
export function CarromHeaderProfileButton() {
  const dispatch = useAppDispatch();
  const imgUrl = useAppSelector(({ carromPlayer }) => carromPlayer.profile.imgUrl);
  const open = () => {
    // The fresh profile is requested but not waited for, so the popup opens at once with what the
    // store already holds.
    void dispatch(getPlayerProfile());
    dispatch(showPlayerProfile());
  };
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Carrom.playerProfile, 'Your Profile')}
      role="button"
      hitSlop={8}
      onPress={open}
      style={styles.button}
    >
      {imgUrl ? <Picture uri={imgUrl} contentFit="cover" style={styles.picture} /> : null}
    </TouchableOpacity>
  );
}

/**
 * Half of SIZE as radius makes a circle. With a hitSlop of 8 on each side, the 32 wide button
 * takes touches over 48.
 */
const SIZE = 32;

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    marginLeft: 16,
    borderRadius: SIZE / 2,
    borderWidth: 1.5,
    borderColor: CarromDesignTokens.base.light0,
    backgroundColor: CarromDesignTokens.base.secondary390,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
