/*
 * Shows a hosted web page whose address is looked up when asked for, not at import.
 */
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { HostedPage } from '@/web/pages/HostedPage';

const address = () => UrlRegistry.urls.subsInfoWV;

/** The rules of substitutes. */
export const SubstituteInfoScreen = () => <HostedPage address={address} />;
