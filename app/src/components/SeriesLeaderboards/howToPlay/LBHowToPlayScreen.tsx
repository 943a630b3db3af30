/*
 * Shows a leaderboard's explanation as two web pages under a tab bar. One request brings both
 * addresses and the name for the header, so changing tabs asks the API for nothing more. The bar
 * stays in place while the area below it moves between spinner, error with retry, and web view.
 * Opening a page is reported to analytics from two places: the reply reports the first tab, a tap
 * reports the tab it leads to.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { ScreenError } from '@/ui/common/ScreenError';
import { useReply } from '@/ui/hooks/useReply';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { AppWebView } from '@/ui/web/AppWebView';

const { T_LOAD_OF_HOW_TO_PLAY_PAGE, T_LOAD_OF_SCORE_CALCULATION_PAGE } = TaxonomyEvents.BONANZA;

/**
 * The order matters: the screen starts at index 0 and picks the web address by index, 0 for how to
 * play and 1 for the score calculation.
 */
const tabs = [
  { title: 'How To Play', event: T_LOAD_OF_HOW_TO_PLAY_PAGE },
  { title: 'Score Calculation', event: T_LOAD_OF_SCORE_CALCULATION_PAGE },
];

type Props = StaticScreenProps<{ lbId: number; initPoint?: string; sportsType?: number; lbName?: string }>;

/** The two pages that explain a leaderboard. */
export function LBHowToPlayScreen({ route }: Props) {
  const { lbId, initPoint, sportsType, lbName } = route.params;
  const navigation = useNavigation();
  const [shown, show] = useState(0);
  // The load event waits for the answer and is skipped on an error, since no page is shown then.
  const { reply, failure, retry } = useReply(
    () => ApiWrapper.Api.getLeaderboardDetails(100, '', lbId, true),
    (answer) => {
      if (!isApiError(answer)) Taxonomy.queue(T_LOAD_OF_HOW_TO_PLAY_PAGE, { lbId, initPoint, sportsType });
    },
  );
  // Until the reply arrives, and when it has no lbDName, the header shows the name passed by the
  // caller. The default covers undefined only, so an empty lbDName would be used as it is.
  const { lbDName: title = lbName, howToPlayUrl, scoreUrl } = reply?.lbDetails ?? {};
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return (
    <View style={styles.screen}>
      <View role="tablist" style={styles.bar}>
        {tabs.map((tab, at) => (
          <TouchableOpacity
            key={tab.title}
            role="tab"
            aria-selected={at === shown}
            onPress={() => {
              // A tap on the tab already shown would otherwise report another load of the same
              // page.
              if (at === shown) return;
              show(at);
              Taxonomy.queue(tab.event, { lbId, initPoint, sportsType });
            }}
            style={[styles.tab, at === shown && styles.active]}
          >
            <CardText
              weight="medium"
              size={14}
              color={at === shown ? colors.fontActiveTabRed : colors.textGrayDarker2}
            >
              {tab.title}
            </CardText>
          </TouchableOpacity>
        ))}
      </View>
      {failure ? (
        <ScreenError errorMessage={failure} onPress={retry} />
      ) : !reply ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.wait} />
      ) : (
        <AppWebView
          key={shown}
          uri={shown ? scoreUrl : howToPlayUrl}
          settings={{ androidLayerType: 'software' }}
        />
      )}
    </View>
  );
}

/**
 * `active` changes only the colour of a border that each tab already has, so the titles do not
 * shift when the tab changes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  wait: { marginTop: 60 },
  bar: { flexDirection: 'row' },
  tab: {
    flex: 1,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colors.borderHeader,
  },
  active: { borderBottomColor: colors.fontActiveTabRed },
});
