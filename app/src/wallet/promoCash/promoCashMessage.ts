type PromoCashMessage = { txnType?: number; promoCash?: number; promoExpiry?: string | number };

type Zones = { dataList?: { message?: PromoCashMessage }[] }[];

/** The stored record is the message itself; older senders wrap it in a zone of its own. */
export function promoCashMessage(entry: object | undefined): PromoCashMessage | undefined {
  const { zoneDataList } = (entry ?? {}) as { zoneDataList?: unknown };
  if (!Array.isArray(zoneDataList)) return entry;
  return (zoneDataList as Zones)[0]?.dataList?.[0]?.message;
}
