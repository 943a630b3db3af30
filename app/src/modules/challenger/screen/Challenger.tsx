/*
 * Puts the screen together from the header, the tabs and the list of the chosen tab. The list's
 * scroll listeners and the header's banner work on one `fold` value, so dragging the one folds the
 * other.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hideTooltip } from '@/core/actions/headerTooltipActions';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppDispatch } from '@/core/store/hooks';
import { ChallengerResetHelpers } from '../challengerUseCases';
import { ChallengeList } from './ChallengeList';
import { type ChallengerTab, ChallengerTabs } from './ChallengerTabs';
import { HeaderBar } from './HeaderBar';
import { useFold } from './useFold';

/** The user's challenges: those that run, and how the others ended. */
export function Challenger() {
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState<ChallengerTab>('active');
  const { fold, listeners } = useFold(tab);
  // The reset belongs to the unmount of the whole screen, not to a change of tab.
  useEffect(() => {
    dispatch(hideTooltip());
    HmsManager.setHMSAttribute('showChsColor', 0);
    return () => void ChallengerResetHelpers.resetChallengesUC(dispatch);
  }, [dispatch]);
  // The key makes a new list for each tab, so the outcome of one tab's load can't show under the
  // other.
  return (
    <View style={styles.screen}>
      <HeaderBar fold={fold} />
      <ChallengerTabs active={tab} setActive={setTab} />
      <ChallengeList key={tab} tab={tab} listeners={listeners} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#f4f6f8' } });
