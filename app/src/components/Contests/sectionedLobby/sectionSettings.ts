import type { AppState } from '@/core/store/appStore';

type SectionSettings = {
  exclude_section_type?: number[];
  disableDSSecOrder?: boolean;
  disableDSConOrder?: boolean;
};

/** What the experiment says of sections; the service reads it, not the client. */
export const sectionSettings = ({ root }: AppState): SectionSettings =>
  root.experimentData.cre_exp_1?.data ?? {};
