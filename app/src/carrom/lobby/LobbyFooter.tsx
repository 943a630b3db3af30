/*
 * Draws the hint, the fee slider and the link to the rules under the game cards. The slider holds
 * no choice of its own: it reads and sets the lobby's cash position, which turns the carousel as
 * well. In the hub the link to the rules is left out.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from '../look/Title';
import { SliderWrapper } from './SliderWrapper';
import type { Lobby } from './useCarromLobby';
import { useHowToPlay } from './useHowToPlay';

const ids = TestIds.Carrom;
const { base, typography } = CarromDesignTokens;
const HINT = 'Please select entry fee to join';

/** Under the games: the entry fees to choose from, and the rules. */
export function LobbyFooter({ lobby }: { lobby: Lobby }) {
  const { isInHub, tab, games, startTutorial } = lobby;
  const showRules = useHowToPlay(startTutorial);
  const cash = games.games?.cash ?? [];
  // SliderWrapper divides its width by the number of games less one, so a single game must not
  // reach it: the step would be infinite.
  const hasSlider = tab === LegacyEnums.CARROM.TABS.cash && cash.length > 1;
  // The slider gets the same `cash` array that the carousel shows, so its index is a place among
  // the cards and needs no conversion.
  const chooseFee = (index: number) => {
    games.setCashAt(index);
    Taxonomy.queue(TaxonomyEvents.CARROM.T_CLICK_ON_ENTRY_FEE_SLIDER, { gameFormat: 100, pType: 'cash' });
  };
  return (
    <View>
      <Title
        {...setTestIdPlatform(ids.infoMsg, HINT)}
        title={hasSlider ? HINT : ' '}
        textType="title12"
        color={base.secondary900}
        styleProps={styles.hint}
      />
      <View style={styles.slider}>
        {hasSlider ? (
          <SliderWrapper sliderValues={cash} value={games.cashAt} onSlidingComplete={chooseFee} />
        ) : null}
      </View>
      {isInHub ? null : (
        <TouchableOpacity
          {...setTestIdPlatform(ids.howToPlay, 'How to play?')}
          role="button"
          hitSlop={10}
          onPress={() => {
            Taxonomy.queue(TaxonomyEvents.CARROM.T_CLICK_ON_HOW_TO_PLAY);
            showRules();
          }}
          style={styles.rules}
        >
          <Title title="How to play?" textType="title12" color={base.light0} styleProps={styles.link} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The slider's box keeps its height without a slider, as the blank hint keeps its line, so the
 * layout doesn't jump between tabs. It must hold the 40 of the touch area and the 10 + 2 * fs14 of
 * the labels in SliderWrapper, which leaves 8 to spare.
 */
const styles = StyleSheet.create({
  hint: { textAlign: 'center' },
  slider: { height: 58 + 2 * typography.fontSize.fs14, alignItems: 'center' },
  rules: { alignSelf: 'flex-end', marginRight: 16, marginBottom: 12 },
  link: { textDecorationLine: 'underline' },
});
