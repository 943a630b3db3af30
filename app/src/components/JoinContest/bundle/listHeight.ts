import { Resp } from '@/ui/theme/LegacyTheme';

/** Small phones keep room for the footer. */
export const listHeight = Resp({ sm: 280, md: 420, lg: 420 });
