import type { IdValue } from '../IdValue';

export const VipExclusive = {
  vipBottomTxt: (stripId: IdValue) => `vip-bottom-txt-${stripId}`,
  vipOveralyTitle: 'vip-overlay-title',
  vipOveralyImg: 'vip-overlay-img',
  onlyVipTxt: 'only-vip-txt',
  vipCrownImg: 'vip-crown-img',
  playFor: 'play-for-txt',
  playAmt: 'play-amt-txt',
  playDescTxt: 'play-desc-txt',
  knowMoreCta: 'know-more-cta',
  arrow: 'arrow-img',
} as const;
