/*
 * Decides whether a press on save goes straight to saving or opens the introduction to substitutes
 * first. The introduction moves from 'ahead' to 'open' to 'read', and a confirm leads only to
 * 'read', without saving.
 */
import { useState } from 'react';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const { LOAD_OF_SUBSTITUTE_OVERLAY, CLICK_ON_OK_GOT_IT_CTA_SUBSTITUTE_OVERLAY } = TaxonomyEvents.SUBSTITUTE;

type Gate = { matchId: number; allowsSubstitutes: boolean; save: () => void };

/** Before the first save of a visit the user may learn of substitutes; the next press saves. */
export function useSaveGate({ matchId, allowsSubstitutes, save }: Gate) {
  const { getState } = useAppStore();
  const [introduction, setIntroduction] = useState<'ahead' | 'open' | 'read'>('ahead');

  const introduce = () => {
    // The feature check may pick this callback again on the next press, so a user who has
    // confirmed goes on to the save.
    if (introduction === 'read') return save();
    Taxonomy.queue(LOAD_OF_SUBSTITUTE_OVERLAY, { matchId });
    setIntroduction('open');
  };
  return {
    introduction,
    // Teams that can't have substitutes skip the check. For the others the manager gets both ways
    // on, introduce and save.
    pressSave() {
      if (!allowsSubstitutes) return save();
      const { allHMSData } = getState();
      HmsManager.checkCountAndUpdateFeatureData(
        allHMSData,
        'contests',
        'substitutesIntroModal',
        true,
        introduce,
        save,
      );
    },
    confirm() {
      Taxonomy.queue(CLICK_ON_OK_GOT_IT_CTA_SUBSTITUTE_OVERLAY, { matchId });
      setIntroduction('read');
    },
  };
}
