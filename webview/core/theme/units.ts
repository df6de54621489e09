export const pxToRem = (pixels: number): string => `${pixels / 16}rem`;

const scale = [0, 4, 8, 16, 24, 32];

/** Up to four steps (0 to 5) of the spacing scale, as a value for padding or margin. */
export function spacing(...steps: (number | undefined)[]): string {
  return steps
    .slice(0, 4)
    .filter((step) => step !== undefined)
    .map((step) => pxToRem(scale[step] ?? 0))
    .join(' ');
}
