import { registerExtension } from '../host-contract';
import { installCaptchaInterceptors } from './captchaInterceptors';

registerExtension({
  uiVersion: '4.16',
  init(_context, done) {
    installCaptchaInterceptors();
    done();
  },
});
