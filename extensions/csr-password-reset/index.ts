/*
 * Registers the flow by the name under which page.ts provides its component.
 */
import { registerFlow } from '../recovery/registerFlow';

registerFlow('csr-password-reset');
