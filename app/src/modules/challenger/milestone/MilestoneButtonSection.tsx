import { StyleSheet, View } from 'react-native';
import type { Milestone } from '@/core/challenges/Milestone';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { goHome } from '@/ui/web/goHome';
import type { ChainFacts } from '../chain/chainFacts';
import { ProgressBar } from './ProgressBar';

/** Of the milestone that runs now: how far it is, and the way on. */
export function MilestoneButtonSection({ milestone, chain }: { milestone: Milestone; chain: ChainFacts }) {
  const { id, name, displayAttributes } = milestone;
  const { ctaText, ctaDeepLink } = displayAttributes;
  const goOn = () => {
    Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_CLICK_ON_JOIN_CTA, {
      challenge_chain_id: chain.id,
      challenge_chain_name: chain.name,
      milestone_id: id,
      milestone_name: name,
    });
    // The store flavour opens no links, and there may be no contest to lead to. A new lobby shows the matches to come.
    if (isPlaystoreBuild || !ctaDeepLink) return goHome();
    DeepLinkManager.processDeeplink({ landingPageURL: ctaDeepLink, source: 'challenger', text: ctaText });
  };
  return (
    <View style={styles.row}>
      <ProgressBar milestone={milestone} isSingle={chain.length === 1} />
      {ctaText ? (
        <Buttons
          {...setTestIdPlatform(TestIds.CHALLENGER.MILESTONE_CTA(id), ctaText)}
          btnType="primary"
          btnSize="medium"
          btnStyle="rounded"
          title={ctaText}
          onPress={goOn}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
});
