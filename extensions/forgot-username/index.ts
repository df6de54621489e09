/*
 * Runs on import alone, handing the key 'forgot-username' to registerFlow.
 */
import { registerFlow } from '../recovery/registerFlow';

registerFlow('forgot-username');
