import { registerFlow } from '../recovery/registerFlow';

registerFlow('self-enrollment');
