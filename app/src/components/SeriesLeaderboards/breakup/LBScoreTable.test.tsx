/*
 * Renders the score table from a reply without matches or scoring details, and checks that the
 * user's facts show without the column titles.
 */
import { render, screen } from '@testing-library/react-native';
import type { LBScoreBreakup } from '@/core/records/leaderboards';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { LBScoreTable } from './LBScoreTable';

test('a user without matches yet has points and no table', () => {
  const reply = { rank: -1, userName: 'Asha', totalPoints: 0 } as LBScoreBreakup;
  render(<LBScoreTable data={reply} />, withStore(createAppStore()));
  expect(screen.getByText('Not Eligible')).toBeOnTheScreen();
  expect(screen.getByText('Asha')).toBeOnTheScreen();
  // This title is in both sets of columns, so its absence means that no header was drawn.
  expect(screen.queryByText('Match Points')).toBeNull();
});
