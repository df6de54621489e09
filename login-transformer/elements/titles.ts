/*
 * Pairs a text with the type that tells the app how to show it; callers translate first, since no
 * context is passed in.
 */
import type { NativeScreenTitle } from '../screen';

export const getGenericTitle = (type: string, text: string): NativeScreenTitle => ({ type, text });

export const getMajorHeader = (text: string) => getGenericTitle('MAJOR_HEADER', text);
export const getMinorHeader = (text: string) => getGenericTitle('MINOR_HEADER', text);
export const getFooter = (text: string) => getGenericTitle('FOOTER', text);
export const getLeftAlignedFooter = (text: string) => getGenericTitle('LEFT_ALIGNED_FOOTER', text);
