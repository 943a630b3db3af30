/*
 * Shows a row of tabs, one per sport, and promotes some of them with an animation. The stored
 * count of visits and the experiment's data give one number, from which both the highlighted tabs
 * and the counting of visits follow. A press only reports to handleTabChange; the shown sport
 * changes when the parent passes another sportsType.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { Sport } from '@/core/records/matches';
import type { ExperimentData } from '@/core/store/rootTypes';
import type { AllHMSDataState } from '@/core/store/slices/allHMSData';
import { Loop } from '@/ui/common/Loop';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';
import { COUNTER, FEATURE, highlightedTabs, isPromoted, openedCount, type SportsTab } from './highlights';
import { highlightTurn } from './highlightTurn';
import { SportIcon } from './SportIcon';

type SportsTabsNewProps = {
  sportsType: Sport;
  sportsData: readonly SportsTab[];
  handleTabChange: (sport: Sport, highlighted?: 'yes' | 'no') => void;
  allHMSData: AllHMSDataState;
  experimentData: ExperimentData;
};

type TabContentProps = { tab: SportsTab; isShown: boolean; isHighlighted: boolean };

/** The name of a highlighted tab gives way to the promotion and comes back. */
function TabContent({ tab, isShown, isHighlighted }: TabContentProps) {
  const { id, label, assetUrl } = tab;
  const color = isShown ? colors.textRed : colors.textGrayDarker2;
  const name = label.toLowerCase();
  const icon = <SportIcon sport={id} size={iconSize} color={color} />;
  const text = (
    <CardText
      {...setTestIdPlatform(TestIds.MatchCenter.sportsTab(name), isHighlighted ? name : label)}
      weight="medium"
      size={14}
      color={color}
      lines={1}
    >
      {label}
    </CardText>
  );
  if (!isHighlighted) {
    return (
      <>
        {icon}
        <View style={styles.nameBox}>{text}</View>
      </>
    );
  }
  // The three loops must run in step. In a turn of ten seconds the name has faded after 0.4 s, the
  // promotion stands in full from 1 s to 4 s, and the name is back at 5 s. The promotion lies over
  // the tab without taking room or touches.
  return (
    <>
      <Loop {...highlightTurn.icon}>{icon}</Loop>
      <Loop {...highlightTurn.name} style={styles.nameBox}>
        {text}
      </Loop>
      <Loop {...highlightTurn.promotion} style={styles.promotion}>
        {assetUrl ? <Picture uri={assetUrl} contentFit="contain" style={styles.picture} /> : null}
      </Loop>
    </>
  );
}

/** Counts the visit when the user has come to a promoted sport. */
function useVisitCount(tab: SportsTab | undefined, opened: number | undefined) {
  // Runs on mount and whenever the shown sport changes, with the count of that render. The write
  // raises the count itself, so with opened among the dependencies one visit would go on counting
  // until the promotion ended. Nothing is counted while the count is undefined or the shown sport
  // has no tab.
  useEffect(() => {
    if (tab && opened !== undefined && isPromoted(tab, opened)) {
      HmsManager.setHMSFeatureData(FEATURE, COUNTER, opened + 1);
    }
  }, [tab?.id]);
}

export function SportsTabsNew(props: SportsTabsNewProps) {
  const { sportsType, sportsData, handleTabChange, allHMSData, experimentData } = props;
  const opened = openedCount(allHMSData.featureData, experimentData);
  useVisitCount(
    sportsData.find(({ id }) => id === sportsType),
    opened,
  );
  // After the hook: otherwise the compiler doesn't keep it, and each of the user's counters would draw all tabs anew.
  const highlighted = highlightedTabs(sportsData, sportsType, opened);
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
              // The highlight is asked first, so a promoted tab reports 'yes' even if its sport is
              // shown. A plain tab passes no second argument, and does nothing when its sport is
              // shown already.
              if (isHighlighted) handleTabChange(tab.id, 'yes');
              else if (!isShown) handleTabChange(tab.id);
            }}
            style={[styles.tab, isShown && styles.shown]}
          >
            <TabContent
              // Another sport has other promotions: all begin their turns anew, so that they stay in step.
              key={isHighlighted ? sportsType : 'plain'}
              tab={tab}
              isShown={isShown}
              isHighlighted={isHighlighted}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

export const SPORTS_TABS_HEIGHT = 45;
const iconSize = Resp({ sm: 20, md: 22, lg: 24 });

/**
 * Every tab has the bottom border, transparent unless its sport is shown. Choosing a tab thus
 * changes only a colour, and the icon and name don't jump by 2.5.
 */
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
