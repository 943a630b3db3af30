/*
 * Stacks the app-wide dialogs, prompts and tooltips over the navigation. EachApart gives each its
 * own fault boundary, so one that fails to draw leaves the others standing. The order of the
 * children matters: where two overlap as plain views, the later one is drawn on top.
 */
import { type ComponentProps, useState } from 'react';
import { AppModalHost } from '@/appModals/ModalHost';
import { PrizeModalHost } from '@/appModals/prizes/PrizeModalHost';
import { HeaderTooltip } from '@/components/Header/HeaderTooltip';
import { BundleContestContainer } from '@/components/JoinContest/bundle/BundleContestContainer';
import { laterView } from '@/components/laterView';
import { isIOS } from '@/core/platformName';
import { useAppSelector } from '@/core/store/hooks';
import { GenericError } from '@/ui/dialogs/GenericError';
import { LocationError } from '@/ui/dialogs/LocationError';
import { Launcher } from '@/ui/ota/Launcher';
import { KycPrompt } from '@/web/KycPrompt';
import { RootPexoModal } from '@/web/RootPexoModal';
import { EachApart } from './EachApart';

const PokerAlertModal = laterView('PokerAlertModal');
const LBCardsModal = laterView('LBCardsModal');

/** What lies over every screen, from the bottom up. */
export function RootOverlays(upgrade: ComponentProps<typeof Launcher>) {
  const pokerModalsData = useAppSelector(({ root }) => root.pokerModalsData);
  // A latch: once the cards have been opened, their modal stays mounted after lbCardsVisible turns
  // false again. Until then it isn't rendered at all.
  const [hasOpenedCards, setOpenedCards] = useState(false);
  const isOpeningCards = useAppSelector(({ root }) => root.lbCardsVisible);
  // Setting state while rendering is allowed here because the second condition stops it after one
  // pass; without it React would render in a loop.
  if (isOpeningCards && !hasOpenedCards) setOpenedCards(true);
  return (
    <EachApart>
      {hasOpenedCards ? <LBCardsModal /> : null}
      <Launcher {...upgrade} />
      <GenericError />
      {isIOS() ? <LocationError /> : null}
      <PrizeModalHost />
      <BundleContestContainer />
      <AppModalHost />
      <KycPrompt />
      {pokerModalsData ? <PokerAlertModal data={pokerModalsData} /> : null}
      <RootPexoModal />
      <HeaderTooltip />
    </EachApart>
  );
}
