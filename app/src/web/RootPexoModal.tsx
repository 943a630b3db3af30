import { hideModal } from '@/core/actions/pexoModalActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PexoModal } from './PexoModal';

/** The page that features and links ask for through the store. */
export function RootPexoModal() {
  const dispatch = useAppDispatch();
  const { visible, pexoAppUrl = '', ...page } = useAppSelector(({ pexoModal }) => pexoModal);
  const baseUrl = useAppSelector(({ root }) => root.configData.zkData?.apiUrls?.[pexoAppUrl]);
  return <PexoModal {...page} show={visible} baseUrl={baseUrl} onClose={() => dispatch(hideModal())} />;
}
