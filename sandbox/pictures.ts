import { crc32, deflateSync } from 'node:zlib';

type Kind = 'scene' | 'logo' | 'mark' | 'face';

/** The address of a picture that the sandbox draws from its name. */
export const picture = (kind: Kind, name: string) =>
  `{origin}/files/picture/${kind}/${encodeURIComponent(name)}.png`;
/** Without a scheme, as platforms often write it. The app completes it with https. */
export const barePicture = (kind: Kind, name: string) => picture(kind, name).replace('{origin}', '//{host}');

function chunk(name: string, body: Uint8Array) {
  const content = Buffer.concat([Buffer.from(name), body]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(body.length, 0);
  frame.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
}

function colour(hue: number, light: number) {
  return [0, 8, 4].map(n => {
    const k = (n + hue / 30) % 12;
    return Math.round(
      255 * (light - 0.55 * Math.min(light, 1 - light) * Math.max(-1, Math.min(k - 3, 9 - k, 1))),
    );
  });
}

/** Three diagonal bands whose colours come from the name. */
export function draw(name: string, width = 320, height = 180) {
  let hue = 7;
  for (const letter of name) hue = (hue * 31 + (letter.codePointAt(0) ?? 0)) % 360;
  const palette = Buffer.from([0.72, 0.5, 0.32].flatMap((light, at) => colour((hue + at * 35) % 360, light)));
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      rows[y * (width + 1) + 1 + x] = Math.floor((x + y) / ((width + height) / 6)) % 3;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', palette),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
