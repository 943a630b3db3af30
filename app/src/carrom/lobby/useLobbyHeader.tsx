/*
 * Puts the Carrom title, and on request a profile button, into the navigation header. With a
 * parent navigator it writes to the parent's options while the lobby is focused and clears them
 * afterwards; without one it sets the title on its own screen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from '../look/Title';
import { CarromHeaderProfileButton } from '../profile/CarromHeaderProfileButton';

const headerTitle = () => (
  <Title
    {...setTestIdPlatform('carrom-hdr', 'Carrom')}
    title="Carrom"
    textType="title16"
    weight="bold"
    color={CarromDesignTokens.base.light0}
    styleProps={{ marginHorizontal: 12 }}
  />
);

/** As a tab the lobby shares the header with the other tabs, and has the player's picture in it. */
export function useLobbyHeader(hasProfile: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // A layout effect, so the header is set before the frame is painted.
  useLayoutEffect(() => {
    const setOptions = (options: NativeStackNavigationOptions) =>
      (navigation.getParent() ?? navigation).setOptions(options);
    if (!navigation.getParent()) return setOptions({ headerTitle });
    if (!isFocused) return;
    setOptions({ headerTitle, headerLeft: hasProfile ? () => <CarromHeaderProfileButton /> : undefined });
    // The parent's options outlive this screen's focus: uncleared, the title and the button would
    // stay over the next tab.
    return () => setOptions({ headerTitle: undefined, headerLeft: undefined });
  }, [navigation, isFocused, hasProfile]);
}
