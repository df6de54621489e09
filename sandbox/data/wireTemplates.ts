/*
 * Hands out the store of wire templates, which starts empty with 1 as next number.
 */
import type { WireTemplate } from '../../webview/api/money-movement';
import type { World } from '../area';
import { profilePart } from '../session';

export const wireTemplatesOf = (world: World) =>
  profilePart(world, 'wire-templates', (): { list: WireTemplate[]; nextId: number } => ({ list: [], nextId: 1 }));
