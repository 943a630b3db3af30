import { isPlaystoreBuild } from '@/core/constants/flavour';
import { BasicFixtureCard } from './BasicFixtureCard';
import { DYWFixtureCardTest } from './DYWFixtureCardTest';
import type { TileProps } from './tileContext';

/** The card that stands for one match wherever matches are listed. */
export function FixtureCard(tile: TileProps) {
  return isPlaystoreBuild ? <BasicFixtureCard {...tile} /> : <DYWFixtureCardTest {...tile} />;
}
