/*
 * Shows the menu as a scrolling list in which at most one row is expanded. The fixed rows are
 * computed once per mount, while the leaderboard rows come from the store and from a request and
 * are merged in behind the first row. Pressing a row either opens its target or toggles its
 * children. Gaining focus reloads the VIP data and the leaderboards; losing it collapses the open
 * row.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getVipInfo } from '@/core/actions/vipActions';
import { EE } from '@/core/constants/EE';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isCodePushEnabled } from '@/core/helpers/isCodePushEnabled';
import { isIOS } from '@/core/platformName';
import { appStore } from '@/core/store/appStore';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNewSession } from '@/ui/common/appCover';
import { colors } from '@/ui/theme/LegacyTheme';
import { ReadingTime } from '@/ui/touch/ReadingTime';
import { screenChanged } from '@/ui/touch/unreadSpot';
import { RummySwitchButton } from '../switching/RummySwitchButton';
import { leaderboardGroup, seriesRows } from './leaderboardRows';
import { MenuRow } from './MenuRow';
import { type MoreMenuItem, moreMenuItems } from './moreMenuItems';
import { VipSection } from './VipSection';

/**
 * Takes a snapshot of the store instead of subscribing, so later changes of configuration or
 * experiments don't reach a menu that is already mounted.
 */
function menuOfThisUser() {
  const { configData, experimentData } = appStore.getState().root;
  return moreMenuItems({
    isStoreFlavour: isPlaystoreBuild,
    isIOS: isIOS(),
    hasUpdates: isCodePushEnabled(configData.zkData?.appConfigs?.codePush),
    hasQuiz: !!configData.zkData?.appConfigs?.quizzer?.ctaInMoreVisible,
    hasBonusCash: SplitTest.showPerksOrCoinsInfo(),
    hasHelpPages: experimentData.brisol_exp?.data?.brisol_path === EE.BRISOL_PATH.control,
  });
}

/** The leaderboards follow the first row; those that have to be asked for come a moment later. */
function useMenu(isFocused: boolean) {
  // The function is passed uncalled, so React runs it for the first render only. The first row is
  // split off to let the leaderboards go in behind it.
  const [[account, ...others]] = useState(menuOfThisUser);
  const leaderboards = useAppSelector(({ root }) => root.seriesLeaderBoards);
  // These rows follow the store on each render, unlike the fixed ones. The store flavour gets
  // neither them nor the group below.
  const series = isPlaystoreBuild ? [] : seriesRows(leaderboards);
  const [group, setGroup] = useState<MoreMenuItem | null>(null);
  const loadGroup = () => {
    // The new-session callback runs through this check as well, so a menu out of focus requests
    // nothing and catches up through the effect when it gains focus.
    if (isPlaystoreBuild || !isFocused) return;
    // Undefined stands for a failed request and keeps the group shown so far; null stands for no
    // leaderboards and removes it.
    void leaderboardGroup().then((found) => found !== undefined && setGroup(found));
  };
  // The tab stays for days, and leaderboards end.
  useEffect(loadGroup, [isFocused]);
  useNewSession(loadGroup);
  // The group is null until the first reply arrives, and the filter drops it then.
  return [account, ...series, group, ...others].filter((item) => !!item);
}

/** Everything that is not a match: account, help, legal pages, and the way out. */
export function MoreMenuScreen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const items = useMenu(isFocused);
  // Decided once per mount, so the card doesn't appear or vanish while the user looks at the menu.
  const [hasVipCard] = useState(() => !isPlaystoreBuild && SplitTest.showVipInfo());
  const [expandedId, setExpandedId] = useState<string | null>(null);
  // Rows move under the finger.
  useLayoutEffect(screenChanged, [expandedId, items.length]);
  const [reading] = useState(() => new ReadingTime());

  // Collapsing on loss of focus means that the user comes back to a closed menu.
  useEffect(() => {
    if (isFocused) void dispatch(getVipInfo());
    else setExpandedId(null);
  }, [isFocused, dispatch]);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {hasVipCard ? <VipSection /> : null}
      {items.map((item) => {
        const { id, title, icon, children } = item;
        // Further down this is combined with children, so a row without children passes undefined
        // rather than false and gets the arrow instead of the plus.
        const isExpanded = id === expandedId;
        return (
          <View key={id} style={styles.group}>
            <MenuRow
              testId={id}
              title={title}
              icon={icon}
              isExpanded={children && isExpanded}
              onPress={() => {
                // Testing item.children, not the destructured copy, lets TypeScript narrow the
                // item to a link that has open().
                if (!item.children) {
                  // It asks nothing, and may just have come to lie there.
                  if (id !== 'logout' || reading.takesPress()) item.open();
                  return;
                }
                // Called on collapsing as well as on expanding.
                item.onToggle?.();
                reading.begin();
                // A single id is stored, so expanding one row collapses the row that was open
                // before.
                setExpandedId(isExpanded ? null : id);
              }}
            />
            {isExpanded
              ? children?.map((child, index) => {
                  // The position keeps keys and test ids apart where children share an id: two
                  // leaderboards become "1-newLeaderboard" and "2-newLeaderboard".
                  const place = `${index + 1}-${child.id}`;
                  return (
                    <MenuRow
                      key={place}
                      isChild
                      testId={place}
                      title={child.title}
                      icon={child.icon}
                      onPress={child.open}
                    />
                  );
                })
              : null}
            {id === 'helpAndSupport' ? <RummySwitchButton type="more-menu" /> : null}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  content: { paddingBottom: 24 },
  group: { marginBottom: 1 },
});
