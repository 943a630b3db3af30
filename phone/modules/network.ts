/*
 * Carries the app's requests and sockets to the service over real connections and reports back
 * through `tellApp`. Both platforms' `sendRequest` lead to `send`, which gathers the whole reply
 * before it tells the app anything. `calls` holds the requests the app still waits for, and
 * whatever ends one takes it out, so late events find nothing to report. Bodies, replies and the
 * file reader share `blobs`, and the cookie store serves requests and sockets alike. `stop` breaks
 * off what is still open.
 */
import { randomUUID } from 'node:crypto';
import http from 'node:http';
import WebSocket from 'ws';
import type { PlatformName } from '../devices';
import type { AppFunction, Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';
import { type Cookies, cookieHeader, keepCookies } from './cookies';

/**
 * `bodyOf` tries the text first, then base64, then the blob, and sends the first it finds.
 */
type Body = { string?: string; base64?: string; blob?: { blobId: string }; formData?: unknown; uri?: string };
type Query = {
  method: string;
  url: string;
  headers: http.OutgoingHttpHeaders;
  data?: Body;
  responseType: string;
  timeout: number;
};
type BlobPart = { type: 'string'; data: string } | { type: 'blob'; data: { blobId: string } };

const nothing = () => {};

function headersOf({ rawHeaders }: http.IncomingMessage) {
  const headers: Record<string, string> = {};
  // Node gives names and values in turn in one flat list, with the names spelt as they were sent.
  // A name that comes twice is joined: `a` and `b` become "a, b".
  for (let at = 0; at < rawHeaders.length; at += 2) {
    const [name = '', value = ''] = rawHeaders.slice(at, at + 2);
    headers[name] = headers[name] ? `${headers[name]}, ${value}` : value;
  }
  return headers;
}

/** Every address is looked for on the stand-in service. */
export function onService(address: string, serviceUrl: string) {
  const url = new URL(address);
  // Only the scheme and the host change, and the path and query stay. Secure schemes become plain
  // ones: https turns into http, and wss into ws.
  url.protocol = url.protocol.startsWith('ws') ? 'ws:' : 'http:';
  url.host = new URL(serviceUrl).host;
  return url;
}

type Parts = {
  platform: PlatformName;
  serviceUrl: string;
  record: PhoneRecord;
  engine: Engine;
  cookies: Cookies;
};

/** React Native's calls and sockets. */
export function networkModules({ platform, serviceUrl, record, engine, cookies }: Parts) {
  const { tellApp } = engine;
  // An id in here means that the app hasn't yet been told of an end, nor broken the call off.
  const calls = new Map<number, http.ClientRequest>();
  const sockets = new Map<number, WebSocket>();
  const blobs = new Map<string, Buffer>();
  // Counts for iOS only, where the phone gives out the ids; on Android the app brings its own.
  let lastCall = 0;

  /** A "blob" stays on the native side; the app is given its name. */
  function handOver(bytes: Buffer, kind: string) {
    // Every kind but "blob" and "base64" is handed over as UTF-8 text.
    if (kind !== 'blob') return bytes.toString(kind === 'base64' ? 'base64' : 'utf8');
    const blobId = randomUUID();
    blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length };
  }

  function bodyOf(data?: Body) {
    if (typeof data?.string === 'string') return data.string;
    if (data?.base64) return Buffer.from(data.base64, 'base64');
    if (data?.blob) return blobs.get(data.blob.blobId) ?? '';
    // The request still goes out, with an empty body; the record tells why.
    if (data?.formData || data?.uri)
      record.errors.push(`A body that can't be sent here: ${JSON.stringify(data)}`);
    return '';
  }

  function send(id: number, { method, url, headers, data, responseType, timeout }: Query) {
    record.requests.push(`${method} ${url}`);
    const complete = (...ending: unknown[]) => {
      // `delete` answers true only the first time, so a timeout followed by an error is reported
      // once.
      if (calls.delete(id)) tellApp('didCompleteNetworkResponse', [id, ...ending]);
    };
    // Read anew for each request. An empty text adds no header at all, and otherwise it replaces a
    // `cookie` header from the app.
    const cookie = cookieHeader(cookies);
    const request = http.request(
      onService(url, serviceUrl),
      { method, headers: { ...headers, ...(cookie && { cookie }) } },
      (reply) => {
        // Kept before the app hears of the reply, so a request it sends in answer already carries
        // the new cookies.
        keepCookies(cookies, reply.headers['set-cookie']);
        const { statusCode = 0 } = reply;
        const chunks: Buffer[] = [];
        reply.on('data', (chunk) => chunks.push(chunk));
        reply.on('end', () => {
          // A call that was broken off or timed out in the meantime stays silent, and its reply
          // isn't counted as a refusal.
          if (!calls.has(id)) return;
          if (statusCode >= 400) record.refusals.push(`${statusCode} ${method} ${url}`);
          // The app expects this order: status and headers, then the data, then the end. It gets
          // the address it asked for, not the one on the service.
          tellApp('didReceiveNetworkResponse', [id, statusCode, headersOf(reply), url]);
          tellApp('didReceiveNetworkData', [id, handOver(Buffer.concat(chunks), responseType)]);
          complete(null);
        });
      },
    );
    calls.set(id, request);
    // Destroying a request can raise an error, too, and without a listener Node would throw it.
    // After `abortRequest` it finds no id and goes no further.
    request.on('error', ({ message }) => complete(message, false));
    // 0 means no limit. Node only calls back when the socket has been idle that long and doesn't
    // end the request, so a reply may still come and is then ignored.
    if (timeout) request.setTimeout(timeout, () => complete('timeout', true));
    request.write(bodyOf(data));
    request.end();
  }

  const common = {
    abortRequest(id: number) {
      const request = calls.get(id);
      // Has to come before `destroy`, or the error that follows would be reported to the app.
      calls.delete(id);
      request?.destroy();
    },
    clearCookies(callback: AppFunction) {
      cookies.clear();
      callback(true);
    },
    addListener: nothing,
    removeListeners: nothing,
  };
  const Networking = {
    ios: {
      ...common,
      sendRequest(query: Query, callback: AppFunction) {
        lastCall += 1;
        // The app learns the id before the request starts, so it can tell which events belong to
        // it.
        callback(lastCall);
        send(lastCall, query);
      },
    },
    android: {
      ...common,
      sendRequest(
        method: string,
        url: string,
        id: number,
        headers: [string, string][],
        data: Body,
        responseType: string,
        _isIncremental: boolean,
        timeout: number,
      ) {
        // The headers come as pairs here; of two with the same name, the last one stays.
        send(id, { method, url, headers: Object.fromEntries(headers), data, responseType, timeout });
      },
    },
  }[platform];

  const WebSocketModule = {
    connect(
      url: string,
      protocols: string[] | null,
      options: { headers?: Record<string, string> } | null,
      id: number,
    ) {
      record.requests.push(`SOCKET ${url}`);
      const socket = new WebSocket(onService(url, serviceUrl), protocols ?? [], {
        headers: { ...options?.headers, cookie: cookieHeader(cookies) },
      });
      sockets.set(id, socket);
      socket.on('open', () => tellApp('websocketOpen', { id, protocol: socket.protocol }));
      // Every message is passed on as text, also one that came as bytes.
      socket.on('message', (data) => tellApp('websocketMessage', { id, type: 'text', data: String(data) }));
      socket.on('close', (code, reason) => tellApp('websocketClosed', { id, code, reason: String(reason) }));
      // `ws` closes a socket after an error, so the app hears of the failure and then of the
      // close.
      socket.on('error', ({ message }) => tellApp('websocketFailed', { id, message }));
    },
    send: (message: string, id: number) => sockets.get(id)?.send(message),
    // `ws` refuses codes below 1000. No code becomes 1000, a normal close, and 3001 stays 3001.
    close: (code: number | null, _reason: string, id: number) =>
      sockets.get(id)?.close(Math.max(code ?? 0, 1000)),
    sendBinary: nothing,
    ping: nothing,
    addListener: nothing,
    removeListeners: nothing,
  };

  const BlobModule = {
    getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }),
    addNetworkingHandler: nothing,
    addWebSocketHandler: nothing,
    removeWebSocketHandler: nothing,
    sendOverSocket: nothing,
    // Joins the parts in their order into a new buffer, so the blobs it was made from can be
    // released afterwards. A part whose blob is unknown adds no bytes.
    createFromParts(parts: BlobPart[], blobId: string) {
      const bytes = parts.map(({ type, data }) =>
        type === 'string' ? Buffer.from(data) : (blobs.get(data.blobId) ?? Buffer.alloc(0)),
      );
      blobs.set(blobId, Buffer.concat(bytes));
    },
    release: (blobId: string) => void blobs.delete(blobId),
  };
  const read = (blobId: string, encoding: BufferEncoding) => blobs.get(blobId)?.toString(encoding);
  const FileReaderModule = {
    readAsText: async ({ blobId }: { blobId: string }) => read(blobId, 'utf8'),
    readAsDataURL: async ({ blobId, type }: { blobId: string; type: string }) =>
      `data:${type};base64,${read(blobId, 'base64')}`,
  };

  return {
    modules: { Networking, WebSocketModule, BlobModule, FileReaderModule },
    stop() {
      for (const request of calls.values()) request.destroy();
      // `terminate` cuts the connection at once, where `close` would wait for the other side's
      // answer.
      for (const socket of sockets.values()) socket.terminate();
    },
  };
}
