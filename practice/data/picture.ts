/*
 * Draws small pictures pixel by pixel in memory and encodes them as PNG, with zlib for the
 * compression. A goods path is parsed into a shape and a colour number, the silhouette is sampled
 * point by point, and the finished buffer is kept under its path, so a second call for that path
 * returns the same buffer. The logo is computed afresh on each call. Both end in the same encoder,
 * which takes three bytes per pixel, row by row from the top.
 */
import { deflateSync } from 'node:zlib';
import { SHAPES, type Shape } from './catalogue';

/** Edge of a goods picture in pixels. */
const SIZE = 160;
/** Each pixel is taken at so many points across, which smooths the edges. */
const POINTS = 3;

type Colour = readonly [red: number, green: number, blue: number];
type Part = readonly [x: number, y: number, width: number, height: number, corner: number];

const COLOURS: Colour[] = [
  [214, 69, 65],
  [226, 125, 38],
  [235, 178, 42],
  [132, 168, 58],
  [62, 142, 90],
  [46, 150, 150],
  [52, 122, 184],
  [78, 92, 172],
  [132, 84, 168],
  [190, 78, 130],
  [140, 102, 72],
  [92, 108, 122],
];
const PAPER: Colour = [246, 247, 249];
const LABEL: Colour = [255, 255, 255];

/** Silhouettes of rounded rectangles in a square of 100; the last part is the label. */
const SILHOUETTES: Record<Shape, Part[]> = {
  bottle: [
    [42, 8, 16, 22, 3],
    [33, 24, 34, 68, 12],
    [33, 50, 34, 22, 0],
  ],
  carton: [
    [32, 20, 36, 72, 3],
    [36, 10, 28, 12, 3],
    [38, 42, 24, 28, 4],
  ],
  bag: [
    [24, 14, 52, 78, 10],
    [28, 10, 44, 8, 2],
    [33, 38, 34, 30, 8],
  ],
  jar: [
    [30, 12, 40, 12, 3],
    [25, 22, 50, 68, 12],
    [25, 42, 50, 26, 0],
  ],
  can: [
    [27, 18, 46, 68, 6],
    [30, 14, 40, 76, 6],
    [27, 38, 46, 26, 0],
  ],
  box: [
    [18, 26, 64, 56, 3],
    [18, 22, 64, 8, 2],
    [30, 42, 40, 22, 3],
  ],
  bar: [
    [10, 36, 80, 28, 4],
    [6, 40, 88, 20, 1],
    [30, 42, 40, 16, 3],
  ],
  device: [
    [26, 30, 42, 56, 14],
    [62, 40, 18, 32, 8],
    [36, 48, 22, 22, 11],
  ],
};

function inside([x, y, width, height, corner]: Part, px: number, py: number): boolean {
  // How far the point lies beyond the centre of the nearest corner's circle, 0 along the straight
  // sides. For [42, 8, 16, 22, 3] the point 42.5, 8.5 gives 2.5 both ways; hypot is about 3.54,
  // more than 3, so it is cut off although it lies in the rectangle.
  const dx = Math.max(x + corner - px, px - (x + width - corner), 0);
  const dy = Math.max(y + corner - py, py - (y + height - corner), 0);
  return (
    px >= x &&
    px <= x + width &&
    py >= y &&
    py <= y + height &&
    (corner === 0 || Math.hypot(dx, dy) <= corner)
  );
}

function colourAt(parts: Part[], colour: Colour, px: number, py: number): Colour {
  // Later parts cover earlier ones, so the order of a silhouette matters and the label has to stay
  // last.
  const top = parts.findLastIndex((part) => inside(part, px, py));
  if (top === -1) return PAPER;
  return top === parts.length - 1 ? LABEL : colour;
}

function crc(bytes: Buffer): number {
  let rest = ~0;
  for (const byte of bytes) {
    rest ^= byte;
    for (let bit = 0; bit < 8; bit++) rest = (rest >>> 1) ^ (rest & 1 ? 0xedb88320 : 0);
  }
  // The shift by 0 makes the result unsigned; writeUInt32BE throws on a negative number.
  return ~rest >>> 0;
}

function chunk(kind: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(kind, 'latin1'), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc(named));
  return Buffer.concat([length, named, check]);
}

function png(width: number, height: number, pixels: Buffer): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2, 0, 0, 0], 8);
  // PNG wants a filter byte before every row; the zero from alloc(1) means that the row is
  // unfiltered.
  const rows = Buffer.concat(
    Array.from({ length: height }, (_, row) =>
      Buffer.concat([Buffer.alloc(1), pixels.subarray(row * width * 3, (row + 1) * width * 3)]),
    ),
  );
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function draw(shape: Shape, colour: Colour): Buffer {
  const parts = SILHOUETTES[shape];
  const pixels = Buffer.alloc(SIZE * SIZE * 3);
  // Distance between two sample points in units of the silhouette: 100 / 480, about 0.208. The 0.5
  // added below puts each point in the middle of its cell.
  const step = 100 / (SIZE * POINTS);
  for (let pixel = 0; pixel < SIZE * SIZE; pixel++) {
    const sum = [0, 0, 0];
    for (let point = 0; point < POINTS * POINTS; point++) {
      const px = ((pixel % SIZE) * POINTS + (point % POINTS) + 0.5) * step;
      const py = (Math.floor(pixel / SIZE) * POINTS + Math.floor(point / POINTS) + 0.5) * step;
      colourAt(parts, colour, px, py).forEach((value, index) => {
        sum[index]! += value;
      });
    }
    // Storing into bytes drops the fraction: three points of 214 and six of 246 average 235.33,
    // stored as 235.
    pixels.set(
      sum.map((value) => value / (POINTS * POINTS)),
      pixel * 3,
    );
  }
  return png(SIZE, SIZE, pixels);
}

/** The company's logo: a road that runs to the horizon. */
export function logo(): Buffer {
  const [width, height] = [250, 150];
  const pixels = Buffer.alloc(width * height * 3, 255);
  for (let y = 30; y < height; y++) {
    // Half the road's width grows from 9 at row 30 to 104.2 at row 149, which stays inside the 125
    // on either side.
    const half = y * 0.8 - 15;
    for (let x = 0; x < width; x++) {
      const aside = Math.abs(x - width / 2);
      const marking = aside < half / 12 && y % 30 < 15;
      if (aside < half && !marking) pixels.fill(40, (y * width + x) * 3, (y * width + x + 1) * 3);
    }
  }
  return png(width, height, pixels);
}

const drawn = new Map<string, Buffer>();

/** The picture behind a goods row's path, "baraa/bottle/3.png"; nothing for other paths. */
export function goodsPicture(path: string): Buffer | undefined {
  // Without a match variant is undefined, Number gives NaN and the colour lookup finds nothing, as
  // it does for 12 and above.
  const [, shape, variant] = /^baraa\/(\w+)\/(\d+)\.png$/.exec(path) ?? [];
  const colour = COLOURS[Number(variant)];
  if (!colour || !SHAPES.includes(shape as Shape)) return undefined;
  const picture = drawn.get(path) ?? draw(shape as Shape, colour);
  drawn.set(path, picture);
  return picture;
}
