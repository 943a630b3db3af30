import { View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { useContestPlace } from '../../contestPlace';
import { DYWShare } from './DYWShare';

/** Under the contests of a match's list whose prizes can double. */
export function ListShareCard() {
  const { matchId } = useContestPlace();
  const shareCard = useAppSelector(({ contests }) => contests.list.shareCard);
  return shareCard ? (
    <View style={{ marginBottom: 14 }}>
      <DYWShare data={shareCard} matchId={matchId} sourceTab="from_contest_tile" />
    </View>
  ) : null;
}
