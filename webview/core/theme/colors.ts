interface Rgba {
  rgb: [number, number, number];
  alpha: number;
}

const names: Record<string, string> = { white: '#ffffff', black: '#000000', transparent: '#00000000' };

function readHex(text: string): Rgba | undefined {
  if (!/^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(text)) return undefined;
  const short = text.length <= 5;
  const digits = short ? text.slice(1).split('').map((digit) => digit + digit) : (text.slice(1).match(/../g) ?? []);
  const [red = 0, green = 0, blue = 0, alpha = 255] = digits.map((pair) => parseInt(pair, 16));
  return { rgb: [red, green, blue], alpha: alpha / 255 };
}

function readRgb(text: string): Rgba | undefined {
  const match = /^rgba?\(([^)]*)\)$/i.exec(text);
  const [red, green, blue, alpha = 1] = (match?.[1] ?? '').split(/[\s,/]+/).map(Number);
  if (red === undefined || green === undefined || blue === undefined) return undefined;
  return [red, green, blue, alpha].some(Number.isNaN) ? undefined : { rgb: [red, green, blue], alpha };
}

/** The browser knows the other colour names; a drawing context writes them in digits. */
function readNamed(text: string): Rgba | undefined {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) return undefined;
  // What is no colour leaves the context as it was.
  const [one, other] = ['#000000', '#ffffff'].map((before) => {
    context.fillStyle = before;
    context.fillStyle = text;
    return context.fillStyle;
  });
  return one === other && one ? (readHex(one) ?? readRgb(one)) : undefined;
}

/** A bank's theme may lack a colour that a component asks for, which must not cost the screen. */
export function parseColor(color: string | undefined): Rgba | undefined {
  if (!color) return undefined;
  const text = names[color] ?? color.trim();
  return readHex(text) ?? readRgb(text) ?? readNamed(text);
}

/** The colour with another alpha; a text that is no colour comes back unchanged. */
export function fadeColor(color: string, alpha = 0.08): string {
  const parsed = parseColor(color);
  return parsed ? `rgba(${parsed.rgb.join(', ')}, ${alpha})` : color;
}

/** The colour mixed with black; a text that is no colour comes back unchanged. */
export function shadeColor(color: string, ratio = 0.1): string {
  const parsed = parseColor(color);
  return parsed ? `rgb(${parsed.rgb.map((part) => Math.round(part * (1 - ratio))).join(', ')})` : color;
}
