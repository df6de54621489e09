/*
 * Sends the responses of the shared axios instance through removePaperStatementPreference,
 * registered before done is called.
 */
import axios from 'axios';
import { registerExtension } from '../host-contract';
import { removePaperStatementPreference } from './removePaperStatementPreference';

registerExtension({
  uiVersion: '4.16',
  init(_context, done) {
    axios.interceptors.response.use(removePaperStatementPreference);
    done();
  },
});
