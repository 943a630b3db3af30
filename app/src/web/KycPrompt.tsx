import { useAppSelector } from '@/core/store/hooks';
import { PexoModal } from './PexoModal';
import { useKycPrompt } from './useKycPrompt';

/** Opens the identity page when the service first asks for it, once for each message. */
export function KycPrompt() {
  const address = useAppSelector(({ root: { configData } }) => {
    const path = configData.zkData?.kycDeeplinks?.default;
    return path ? `${configData.zkData?.apiUrls?.apis ?? ''}${path}` : '';
  });
  const { isOpen, close } = useKycPrompt(!!address);
  return address ? <PexoModal show={isOpen} baseUrl={address} onClose={close} /> : null;
}
