/*
 * Draws many sparse contests with the tiles, cards and legends of both lobbies and looks for texts
 * in which a missing field shows. Each entry of kinds passes through the real reader, so the cards
 * get records of the shape that it makes, not hand-built ones. Every entry of cards becomes one
 * test that draws all kinds in one tree. A test ID named after the kind ties a bad text to the
 * contest that caused it.
 */
import { screen, within } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { contest as readContest } from '@/core/api/readers/contests';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { Description } from '../../ContestDetail/newer/description/Description';
import { ContestTile } from '../olderCards/ContestTile';
import { chooseTile } from '../olderCards/chooseTile';
import { ContestDescription } from '../olderCards/description/ContestDescription';
import { showCard } from '../olderCards/testing/showCard';
import { ContestCardV2 } from './ContestCardV2';

// Answers the focus hook directly, so that the cards need no navigation container and behave as on
// the screen in front.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

/** What a missing field becomes when a text is put together without looking. */
const GAPS = /undefined|null|NaN|Infinity|Invalid|\[object/;

/**
 * Only the older cards need these flags: chooseTile takes them as its second argument, while the
 * newer card chooses from the contest and its place.
 */
const everything = { isVipExclusiveExp: true, offersVip: true };
const kinds: Record<string, object> = {
  plain: {},
  practice: { prizeType: 1 },
  promotional: { prizeType: 3 },
  'raised first prize': { displayAttributes: { bgDesign: 3 } },
  'raised first prize without a sum': { displayAttributes: { bgDesign: 3 }, prizeStructure: [{}] },
  'VIP promotion': { vipExclusive: true, prizeType: 3, displayAttributes: { bgDesign: 2 } },
  'over several matches': { isParent: true },
  'with a discount': { isParent: true, winDiscInfo: {} },
  private: { isPrivate: true },
  expert: { contestCategoryType: 2 },
  'expert with prizes': { contestCategoryType: 2, prizeDetails: {} },
  'expert for VIPs': { contestCategoryType: 2, prizeDetails: { vipMultiplier: 3 } },
  'expert for VIPs alone': {
    contestCategoryType: 2,
    vipExclusive: true,
    prizeDetails: { vipMultiplier: 3 },
    displayAttributes: { bgDesign: 2 },
  },
  'expert and more matches': { contestCategoryType: 2, prizeDetails: {}, parentContest: { contestId: 8 } },
  'fee of choice': { contestCategoryType: 3, entryFeeDetails: {} },
  'by ticket': { entryType: '2' },
  score: { contestCategoryType: 4, mileStoneDetails: null },
  'score with a bare reward': { contestCategoryType: 4, mileStoneDetails: [{}] },
};

const cards: Record<string, (contest: ContestRecord) => ReactElement> = {
  older: (contest) => <ContestTile kind={chooseTile(contest, everything)} contest={contest} />,
  newer: (contest) => <ContestCardV2 contest={contest} place="section" />,
  'newer, on its page': (contest) => <ContestCardV2 contest={contest} place="detail" />,
  'legend of the older page': (contest) => <ContestDescription contest={contest} showsBoosters hasVipLine />,
  'legend of the newer page': (contest) => <Description contest={contest} />,
};

/**
 * The defaults come first, so a kind can replace them, as practice turns prizeType 2 into 1. The
 * clone gives each call nested objects of its own, because the same kinds serve every test and a
 * change made to one would reach the next.
 */
const bareContest = (fields: object) =>
  readContest(
    structuredClone({ contestId: 7, contestCategoryType: 1, prizeType: 2, ...fields }),
  ) as ContestRecord;

test.each(Object.entries(cards))('%s: no field shows that the contest lacks', (_, draw) => {
  showCard(
    <View>
      {Object.entries(kinds).map(([kind, fields]) => (
        <View key={kind} testID={kind}>
          {draw(bareContest(fields))}
        </View>
      ))}
    </View>,
  );
  // A text's children are one value or a list, so they are wrapped and flattened before joining. A
  // sum gone wrong reads like "private: ₹NaN".
  const seen = Object.keys(kinds).flatMap((kind) =>
    within(screen.getByTestId(kind))
      .queryAllByText(GAPS)
      .map(({ props }) => `${kind}: ${[props.children].flat().join('')}`),
  );
  // Comparing the whole list with an empty one makes a failure print all bad texts of this way of
  // drawing, not just the first.
  expect(seen).toEqual([]);
});
