/*
 * Draws one open contest from its id, on a strip that can take the colour of its section.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { openContests } from '@/core/store/selectors/contests';
import { ContestCardV2 } from '../newerCards/ContestCardV2';
import type { CardPlace, CardSection } from '../newerCards/cardPlace';

type ListedCardProps = {
  contestId: number;
  place: CardPlace;
  section?: CardSection;
  isFirst?: boolean;
  color?: string;
};

/** Reads its own record, so that a team that joins redraws this card and no other. */
export function ListedCard({ contestId, place, section, isFirst, color }: ListedCardProps) {
  const contest = useAppSelector((state) => openContests.contest(state, contestId));
  // An id without a record in the store draws nothing, not even the padding.
  return contest ? (
    <View style={[styles.card, !!color && { backgroundColor: color }]}>
      <ContestCardV2 contest={contest} place={place} section={section} isFirst={isFirst} />
    </View>
  ) : null;
}

/**
 * The gap below is padding and not margin, so the section's colour runs on without a break between
 * cards.
 */
const styles = StyleSheet.create({ card: { paddingHorizontal: 10, paddingBottom: 12 } });
