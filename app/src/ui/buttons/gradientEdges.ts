import { btnColors } from '@/ui/theme/DesignTokens';

/**
 * A gradient button shows the second half of its colours' run. Browsers ignore a start point
 * outside the element, so the run begins here with the colour that lies halfway.
 */
const halfway = '#458bb7';

export const gradientEdges = [halfway, btnColors.btnGradientPrimary.bgColor[1]] as const;
