import { formatSvgNumber, type Point } from './svg';

type Warp = (x: number, y: number) => Point;

const pathTokens = /[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?|[a-zA-Z]/g;

type Cubic = [number, number, number, number, number, number];

/** Converts an elliptic arc without rotation to cubic curves. */
function arcCurves(
  x0: number,
  y0: number,
  rx: number,
  ry: number,
  large: boolean,
  sweep: boolean,
  x: number,
  y: number,
) {
  const dx = (x0 - x) / 2;
  const dy = (y0 - y) / 2;
  let k = (dx * dx) / (rx * rx) + (dy * dy) / (ry * ry);
  if (k > 1) {
    rx *= Math.sqrt(k);
    ry *= Math.sqrt(k);
    k = 1;
  }
  const side = (large === sweep ? -1 : 1) * Math.sqrt(Math.max(0, (1 - k) / k));
  const cx = (side * rx * dy) / ry + (x0 + x) / 2;
  const cy = (-side * ry * dx) / rx + (y0 + y) / 2;
  const start = Math.atan2((y0 - cy) / ry, (x0 - cx) / rx);
  let turn = Math.atan2((y - cy) / ry, (x - cx) / rx) - start;
  if (sweep && turn < 0) turn += 2 * Math.PI;
  if (!sweep && turn > 0) turn -= 2 * Math.PI;
  const parts = Math.max(1, Math.ceil(Math.abs(turn) / 1.58));
  const t = (4 / 3) * Math.tan(turn / parts / 4);
  return Array.from({ length: parts }, (_, i): Cubic => {
    const a = start + (turn * i) / parts;
    const b = start + (turn * (i + 1)) / parts;
    return [
      cx + rx * (Math.cos(a) - t * Math.sin(a)),
      cy + ry * (Math.sin(a) + t * Math.cos(a)),
      cx + rx * (Math.cos(b) + t * Math.sin(b)),
      cy + ry * (Math.sin(b) - t * Math.cos(b)),
      cx + rx * Math.cos(b),
      cy + ry * Math.sin(b),
    ];
  });
}

function warpPath(path: string, warp: Warp): string {
  const parts = path.match(pathTokens) ?? [];
  let i = 0;
  let command = '';
  let [x, y, startX, startY] = [0, 0, 0, 0];
  let out = '';
  const put = (px: number, py: number) => warp(px, py).map(formatSvgNumber).join(' ');
  const next = () => Number(parts[i++]);
  while (i < parts.length) {
    if (/[a-zA-Z]/.test(parts[i]!)) command = parts[i++]!;
    const relative = command === command.toLowerCase();
    const bx = relative ? x : 0;
    const by = relative ? y : 0;
    switch (command.toUpperCase()) {
      case 'Z':
        out += 'Z';
        [x, y] = [startX, startY];
        break;
      case 'M':
        [x, y] = [bx + next(), by + next()];
        [startX, startY] = [x, y];
        out += 'M' + put(x, y);
        command = relative ? 'l' : 'L';
        break;
      case 'L':
        [x, y] = [bx + next(), by + next()];
        out += 'L' + put(x, y);
        break;
      case 'H':
        x = bx + next();
        out += 'L' + put(x, y);
        break;
      case 'V':
        y = by + next();
        out += 'L' + put(x, y);
        break;
      case 'Q': {
        const control = put(bx + next(), by + next());
        [x, y] = [bx + next(), by + next()];
        out += `Q${control} ${put(x, y)}`;
        break;
      }
      case 'C': {
        const controls = `${put(bx + next(), by + next())} ${put(bx + next(), by + next())}`;
        [x, y] = [bx + next(), by + next()];
        out += `C${controls} ${put(x, y)}`;
        break;
      }
      case 'A': {
        const [rx, ry] = [next(), next()];
        next();
        const [large, sweep] = [next() === 1, next() === 1];
        const end: Point = [bx + next(), by + next()];
        for (const c of arcCurves(x, y, rx, ry, large, sweep, end[0], end[1]))
          out += `C${put(c[0], c[1])} ${put(c[2], c[3])} ${put(c[4], c[5])}`;
        [x, y] = end;
        break;
      }
      default:
        throw new Error(`No way to warp ${command}`);
    }
  }
  return out;
}

/** Moves every point of every path in a drawing with a function, for example a camera. */
export const warpDrawing = (drawing: string, warp: Warp) =>
  drawing.replace(/ d="([^"]+)"/g, (_, path: string) => ` d="${warpPath(path, warp)}"`);
