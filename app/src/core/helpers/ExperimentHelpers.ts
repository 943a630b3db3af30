import type { AppState } from '@/core/store/appStore';

/** A selector: whether contests for VIPs get cards of their own. */
export const isVipExclusiveExp = ({ root }: Pick<AppState, 'root'>): boolean =>
  !!root.experimentData.VIP_Exclusive_Contest?.data?.showSpecialVipBg;
