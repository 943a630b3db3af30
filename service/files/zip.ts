/*
 * Packs one text into a ZIP archive in memory: a local header with the deflated data, an entry in
 * the central directory, and the end record.
 */
import { promisify } from 'node:util';
import { crc32, deflateRaw } from 'node:zlib';

const VERSION = 20;
const DEFLATED = 8;
/** The first day that the format knows. */
const DATE = 0x21;

/** An archive of one file. */
export async function zip(name: string, text: string): Promise<Buffer> {
  const data = Buffer.from(text);
  const packed = await promisify(deflateRaw)(data);
  const label = Buffer.from(name);
  // These 26 bytes stand in both headers, so sizes and checksum are written once; offsets count
  // from the version field.
  const about = Buffer.alloc(26);
  about.writeUInt16LE(VERSION, 0);
  about.writeUInt16LE(DEFLATED, 4);
  about.writeUInt16LE(DATE, 8);
  about.writeUInt32LE(crc32(data), 10);
  about.writeUInt32LE(packed.length, 14);
  about.writeUInt32LE(data.length, 18);
  about.writeUInt16LE(label.length, 22);

  const file = Buffer.concat([Buffer.from('PK\x03\x04'), about, label, packed]);
  const version = Buffer.alloc(2);
  version.writeUInt16LE(VERSION);
  // The 14 zeros end with the local header's offset, which is 0 because the archive starts with
  // it.
  const entry = Buffer.concat([Buffer.from('PK\x01\x02'), version, about, Buffer.alloc(14), label]);
  const end = Buffer.alloc(18);
  end.writeUInt16LE(1, 4);
  end.writeUInt16LE(1, 6);
  end.writeUInt32LE(entry.length, 8);
  end.writeUInt32LE(file.length, 12);
  return Buffer.concat([file, entry, Buffer.from('PK\x05\x06'), end]);
}
