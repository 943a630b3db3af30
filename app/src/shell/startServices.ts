/*
 * Starts what works behind the screens, handing the store to the parts that take it, and returns a
 * function that ends the exception handlers, the message handlers and `HmsManager`.
 */
import { HmsManager } from '@/core/featureData/HmsManager';
import type { AppStore } from '@/core/store/appStore';
import { DeviceInfo } from './services/device/DeviceInfo';
import { setUpExceptionHandlers } from './services/exceptionHandlers';
import { applyFontFallback } from './services/fontFallback';
import { CarromNativeMessageHandler } from './services/native/CarromNativeMessageHandler';
import { NativeMessageHandler } from './services/native/NativeMessageHandler';
import { startVendorJourneys } from './services/vendor/vendorJourneys';

/** What runs as long as the client does; returns the way to stop it. */
export function startServices(store: AppStore): () => void {
  HmsManager.start(store);
  // Comes before the handlers listen: without the store, `handleVendorData` would open pages and
  // leave dialogs standing.
  startVendorJourneys(store);
  const handlers = [new NativeMessageHandler(store), new CarromNativeMessageHandler(store)];
  applyFontFallback(DeviceInfo.brand());
  for (const handler of handlers) handler.startListening();
  const stopExceptionHandlers = setUpExceptionHandlers();
  return () => {
    stopExceptionHandlers();
    for (const handler of handlers) handler.stopListening();
    HmsManager.stop();
  };
}
