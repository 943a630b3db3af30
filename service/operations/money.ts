/*
 * Reports a user's money, coins, bonuses and VIP standing, and the terms for adding cash. The
 * figures come from the world's ledger and are reshaped into the records the client reads; nothing
 * here changes a balance. `accountBalance`, `coinInfo` and `vipInfo` are shared by several
 * replies, so the same figure looks alike wherever it is shown.
 */
import type { AccountBalance, CoinInfo, VipClubInfo } from '@/core/records/money';
import { pictureUrl } from '../http/addresses';
import { type Answers, operation } from '../http/operation';
import { flag, listOf, number, text } from '../http/shape';
import { addCashLimits } from '../world/addCashLimits';
import { coinsExpiringSoon, RUPEES_FOR_COIN, rupeesToCoin } from '../world/coins';
import { boosters } from '../world/contestCatalogue';
import type { User } from '../world/users';
import { spentThisMonth, VIP_SPEND } from '../world/vip';
import type { World } from '../world/World';

const LEAST_DEPOSIT = 25;
/**
 * Sent in place of the payment terms when the user has no address. That reply has no
 * `isAuthorized`, limits or payment modes.
 */
const ADDRESS_MISSING = 4;

export function accountBalance({ ledger }: World, { id }: User): AccountBalance {
  const { deposit, winnings, bonus, practice } = ledger.balance(id);
  const cash = ledger.cash(id);
  // Two members repeat under other names: `balance` equals `cashBalance`, and `nonwithdrawable`
  // equals `depositString`. Only winnings count as withdrawable. Bonus and practice money are
  // listed apart from the cash figure that the ledger works out.
  return {
    cashBalance: cash,
    depositString: deposit,
    withdrawable: winnings,
    nonwithdrawable: deposit,
    promocash: bonus,
    practicebalance: practice,
    balance: cash,
  };
}

export function coinInfo(world: World, { id }: User): CoinInfo {
  // Only the first entry of the expiring coins is sent; with an empty list the member is
  // undefined.
  return {
    updatedCoins: world.ledger.balance(id).coins,
    coinsExpiringSoon: coinsExpiringSoon(world, id)[0],
    cashToSpendForOneCoin: RUPEES_FOR_COIN,
    cashToSpendForNextCoin: rupeesToCoin(world, id),
  };
}

function vipInfo(world: World, user: User): VipClubInfo {
  const now = new Date(world.now());
  // The club follows from `isVip` alone, while `amountSpent` shows progress within the month.
  // Membership ends at local midnight on the first of the next month. In December the month index
  // becomes 12, which `Date` rolls over to 1 January of the following year.
  return {
    currentClub: user.isVip
      ? { id: 2, clubName: 'VIP', cashSpendAmountRequired: VIP_SPEND }
      : { id: 1, clubName: 'Regular', cashSpendAmountRequired: 0 },
    nextClub: { cashSpendAmountRequired: VIP_SPEND },
    amountSpent: spentThisMonth(world, user),
    endMembershipDate: new Date(now.getFullYear(), now.getMonth() + 1, 1).getTime(),
  };
}

export const moneyAnswers = {
  '/api/cash/v1/getAccountBalance': operation({}, ({ world, user }) => accountBalance(world, user)),
  '/api/cash/v1/getCashInfo': operation({}, ({ world, user }) => ({
    balance: world.ledger.cash(user.id),
    coinInfo: coinInfo(world, user),
  })),
  '/api/cash/v1/getWalletInfo': operation({}, ({ world, user }) => {
    // Built on `accountBalance` so the wallet can't differ from the balance request; only the
    // names change below.
    const { cashBalance, depositString, withdrawable, promocash, practicebalance } = accountBalance(
      world,
      user,
    );
    const now = world.now();
    // The deposit fills both `deposit` and `nonWithdrawable`. The hosting balance is read from the
    // ledger directly because `accountBalance` leaves it out.
    return {
      promoCashBalance: {
        wallet: {
          cashbalance: cashBalance,
          promocash,
          deposit: depositString,
          nonWithdrawable: depositString,
          practicebalance,
          withdrawable,
        },
        promoCashExpiry: world.ledger.promoCash(user.id),
      },
      bonusList: {
        bonusList: world.bonuses.of(user.id, now).map(({ total, released, expiryTime }) => ({
          bonusExpiryDate: expiryTime,
          totalBonusAmount: total,
          bonusAmountReleased: released,
        })),
      },
      coinInfo: coinInfo(world, user),
      getContestHostBalance: { balance: world.ledger.balance(user.id).hosting },
    };
  }),
  '/api/addCashApi/v1/getAddCashDetails': operation(
    { addCashSource: text, addCashSourceId: text, isIntentSupported: flag, isPhonepeSupported: flag },
    ({ world, user }) =>
      user.hasAddress
        ? {
            isAuthorized: true,
            addCashMinAmount: LEAST_DEPOSIT,
            limits: addCashLimits(world, user),
            bonusDetails: [{ minAmount: 100, bonusPercentage: 10 }],
            paymentModes: { path: 1 },
          }
        : { authorizationCode: ADDRESS_MISSING, authorizationMsg: 'Please give us your address first' },
  ),
  '/api/vip/v1/getUserClubInfo': operation({ productId: number }, ({ world, user }) => vipInfo(world, user)),
  '/api/vip/v1/getUserLPDetails': operation(
    { perkTypes: listOf(number), productId: number },
    ({ world, user }) => ({
      vipInfo: vipInfo(world, user),
      bonusCashInfo: { bonusCashDisPercentage: 25, vipBonusCashDisPercentage: 40 },
      coinInfo: coinInfo(world, user),
      perkInfo: boosters.map(({ id, name, cost }) => ({
        id,
        name,
        cost: { amount: cost },
        additionalPerkInfo: { perkIcon: pictureUrl(`booster/${id}`) },
      })),
      loginId: user.loginId,
    }),
  ),
} satisfies Answers;
