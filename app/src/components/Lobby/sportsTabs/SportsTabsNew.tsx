import { Image } from 'expo-image';
import { useEffect } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { cardTextScale } from '@/components/Commons/cardTextScale';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { Sport } from '@/core/records/matches';
import type { ExperimentData } from '@/core/store/rootTypes';
import type { AllHMSDataState } from '@/core/store/slices/allHMSData';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { typography, widthToDp } from '@/ui/theme/DesignTokens';
import { colors, Resp } from '@/ui/theme/LegacyTheme';
import { COUNTER, FEATURE, highlightedTabs, isPromoted, openedCount, type SportsTab } from './highlights';
import { SportIcon } from './SportIcon';
import { useHighlightTurn } from './useHighlightTurn';

type SportsTabsNewProps = {
  sportsType: Sport;
  sportsData: readonly SportsTab[];
  handleTabChange: (sport: Sport, highlighted?: 'yes' | 'no') => void;
  allHMSData: AllHMSDataState;
  experimentData: ExperimentData;
};

type TabContentProps = { tab: SportsTab; isShown: boolean; turn?: Animated.Value };

/** With `turn` the name gives way to the promotion and comes back. */
function TabContent({ tab, isShown, turn }: TabContentProps) {
  const { id, label, assetUrl } = tab;
  const color = isShown ? colors.textRed : colors.textGrayDarker2;
  const name = label.toLowerCase();
  const between = (from: number, to: number) =>
    turn?.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) ?? from;
  // The name has gone before the promotion comes: one over the other nobody could read.
  const nameOpacity = turn?.interpolate({ inputRange: [0, 0.4, 1], outputRange: [1, 0, 0] }) ?? 1;
  const promotionOpacity = turn?.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] });
  return (
    <>
      <Animated.View style={{ transform: [{ translateX: between(0, widthToDp(20)) }] }}>
        <SportIcon sport={id} size={iconSize} color={color} />
      </Animated.View>
      <Animated.View style={[styles.nameBox, { opacity: nameOpacity }]}>
        <Text
          maxFontSizeMultiplier={cardTextScale}
          {...setTestIdPlatform(TestIds.MatchCenter.sportsTab(name), turn ? name : label)}
          numberOfLines={1}
          style={[styles.name, { color }]}
        >
          {label}
        </Text>
      </Animated.View>
      {turn ? (
        <Animated.View
          style={[
            styles.promotion,
            { opacity: promotionOpacity, transform: [{ translateX: between(0, -widthToDp(100 / 32)) }] },
          ]}
        >
          {assetUrl ? <Image source={{ uri: assetUrl }} contentFit="contain" style={styles.picture} /> : null}
        </Animated.View>
      ) : null}
    </>
  );
}

/** Counts the visit when the user has come to a promoted sport. */
function useVisitCount(tab: SportsTab | undefined, opened: number | undefined) {
  useEffect(() => {
    if (tab && opened !== undefined && isPromoted(tab, opened)) {
      HmsManager.setHMSFeatureData(FEATURE, COUNTER, opened + 1);
    }
  }, [tab?.id]);
}

export function SportsTabsNew(props: SportsTabsNewProps) {
  const { sportsType, sportsData, handleTabChange, allHMSData, experimentData } = props;
  const opened = openedCount(allHMSData.featureData, experimentData);
  const highlighted = highlightedTabs(sportsData, sportsType, opened);
  const turn = useHighlightTurn(highlighted.size > 0);
  useVisitCount(
    sportsData.find(({ id }) => id === sportsType),
    opened,
  );
  return (
    <View role="tablist" style={styles.row}>
      {sportsData.map((tab) => {
        const isShown = tab.id === sportsType;
        const isHighlighted = highlighted.has(tab.id);
        return (
          <TouchableOpacity
            key={tab.id}
            accessible={false}
            role="tab"
            aria-selected={isShown}
            activeOpacity={0.6}
            onPress={() => {
              if (isHighlighted) handleTabChange(tab.id, 'yes');
              else if (!isShown) handleTabChange(tab.id);
            }}
            style={[styles.tab, isShown && styles.shown]}
          >
            <TabContent tab={tab} isShown={isShown} turn={isHighlighted ? turn : undefined} />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

export const SPORTS_TABS_HEIGHT = 45;
const iconSize = Resp({ sm: 20, md: 22, lg: 24 });

const styles = StyleSheet.create({
  row: { height: SPORTS_TABS_HEIGHT, flexDirection: 'row', backgroundColor: colors.bgWhite },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderBottomWidth: 2.5,
    borderBottomColor: colors.transparent,
  },
  shown: { borderBottomColor: colors.borderActiveTab },
  nameBox: { flexShrink: 1, marginLeft: 6 },
  name: { fontFamily: typography.fontFamily.medium, fontSize: 14 },
  promotion: {
    position: 'absolute',
    top: '20%',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  picture: {
    width: Resp({ sm: 91.5, md: 100.65, lg: 100.65 }),
    height: Resp({ sm: 19.5, md: 21.45, lg: 21.45 }),
  },
});
