export const pxToRem = (pixels: number): string => `${pixels / 16}rem`;

/** The room at the sides of pages and boxes: on a small screen large text needs it more. */
export const sideRoom = 'min(1rem, 4.5vw)';

/** Of boxes: cards, lists, tab strips, notices, dialogs. Buttons and fields have that of the theme's `typography.input`. */
export const boxCorner = 10;

/** The margin with which the words of a text button, not the room around them, stand in line with their surroundings. */
export const buttonOutset = `calc(-1 * ${sideRoom})`;

const scale = [0, 4, 8, 16, 24, 32];

/** Up to four steps (0 to 5) of the spacing scale, as a value for padding or margin. */
export function spacing(...steps: (number | undefined)[]): string {
  return steps
    .slice(0, 4)
    .filter((step) => step !== undefined)
    .map((step) => pxToRem(scale[step] ?? 0))
    .join(' ');
}
