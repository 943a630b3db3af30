/*
 * Puts the sample sections under each other in one scrolling page, below a header whose back
 * button calls `onClose`. The sections take no props and keep their own state, so their order here
 * is free.
 */
import { ScrollView, View } from 'react-native';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { HeaderBackground } from '@/ui/common/HeaderBackground';
import { LoadingSkeleton } from '@/ui/common/LoadingSkeleton';
import { ScreenError } from '@/ui/common/ScreenError';
import { ProductLogo } from '@/ui/icons/ProductLogo';
import { base } from '@/ui/theme/DesignTokens';
import { ButtonSamples } from './ButtonSamples';
import { DialogSamples } from './DialogSamples';
import { SmallSamples } from './SmallSamples';
import { TextSamples } from './TextSamples';

/** Every shared piece in each of its states, for whoever changes one. */
export function Gallery({ onClose }: { onClose: () => void }) {
  // Content of a scroll view has no height of its own to fill, so the error and the skeleton get
  // boxes of 160 and 360 points. The error's button does nothing here, as there is nothing to load
  // again.
  return (
    <ScrollView style={{ flex: 1, backgroundColor: base.light0 }}>
      <View style={{ height: 56, flexDirection: 'row', alignItems: 'center', gap: 14 }}>
        <HeaderBackground />
        <HeaderBackButton onClickHandler={onClose} />
        <ProductLogo />
      </View>
      <DialogSamples />
      <TextSamples />
      <ButtonSamples />
      <SmallSamples />
      <View style={{ height: 160 }}>
        <ScreenError errorMessage="The contests could not be loaded." onPress={() => {}} />
      </View>
      <View style={{ height: 360 }}>
        <LoadingSkeleton />
      </View>
    </ScrollView>
  );
}
