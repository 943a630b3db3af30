import type { ContestRecord } from '@/core/records/contests';

export const ContestBoard = (_: { contest: ContestRecord; teamId?: number }) => null;
