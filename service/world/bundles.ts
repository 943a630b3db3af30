import type { BundleOffer } from '@/core/records/offers';
import { catalogue } from './contestCatalogue';
import type { Contest } from './contests';
import { type Fixture, MINUTE } from './fixtures';
import type { User } from './users';
import type { World } from './World';

/** Small contests that one joins together for less; they fill up soon. */
const OFFERED = [4, 3, 22];
const DISCOUNTS = { 1: 0, 2: 5, 3: 10 };
const LASTS = 30 * MINUTE;

export const isOffered = ({ template }: Contest) => OFFERED.includes(template.no);

export const discountFor = (count: number) => DISCOUNTS[count as keyof typeof DISCOUNTS] ?? 0;

export const bundlePrice = ({ template }: Contest, discount: number) =>
  Math.round(template.fee * (100 - discount)) / 100;

/** The contests on offer to a user who is in none of them; some matches have such an offer. */
export function bundleOf(world: World, user: User, fixture: Fixture): Contest[] {
  if (fixture.id % 5 !== 3 || !fixture.isOpen(world.now())) return [];
  const joined = world.joiningsOf(user, fixture.id).map(({ contestId }) => world.contest(contestId));
  if (joined.some((contest) => contest && isOffered(contest))) return [];
  const templates = OFFERED.flatMap((no) => catalogue.find((template) => template.no === no) ?? []);
  return templates.map((template) => world.openContest(fixture, template));
}

export function bundleInfo(world: World, fixture: Fixture): BundleOffer['info'] {
  const now = world.now();
  const exiryMs = Math.min(now - (now % LASTS) + LASTS, fixture.startsAt);
  return { id: fixture.id * 10 + 1, disc: DISCOUNTS, exiryMs };
}
