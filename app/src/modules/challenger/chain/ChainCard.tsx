/*
 * Draws the card around the milestones it is given as children, with a coloured band on top when
 * the chain has a header. The active and the past chains both use it, so a change of its margins
 * or corners shows in both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChallengeChain } from '@/core/challenges/ChallengeChain';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';

/** The frame of a chain of challenges, with its name on top. */
export function ChainCard({ chain, children }: { chain: ChallengeChain; children: ReactNode }) {
  return (
    <View style={styles.card}>
      {chain.header ? (
        <View style={styles.header}>
          <CardText
            id={TestIds.CHALLENGER.CHALLENGE_CHAIN_HEADER(chain.id)}
            weight="bold"
            size={12}
            color={colors.light0}
          >
            {chain.header}
          </CardText>
        </View>
      ) : null}
      {children}
    </View>
  );
}

/**
 * The header repeats the card's radius of 8 on its upper corners. The card doesn't clip its
 * children, so a square band would stick out there.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 14,
    borderRadius: 8,
    boxShadow: '0 1px 5px rgba(16, 32, 56, 0.16)',
    backgroundColor: colors.light0,
  },
  header: {
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.primary510,
  },
});
