import { getSetting } from '../host-contract';
import { providePage } from '../shared/later';
import { takeResetLinkToken } from '../shared/resetLinkToken';

const setting = (name: string) => getSetting(`ext.app-dynamics-eum.${name}`) ?? '';

function addScript(content: Partial<HTMLScriptElement>): void {
  const script = Object.assign(document.createElement('script'), content);
  script.nonce = window.CSP_NONCE ?? '';
  document.head.append(script);
}

/** The agent reads its configuration from the page when its script runs. */
function loadAgent(): void {
  if (document.getElementById('app-dynamics-eum')) return;
  // It reports every address, and the page that needs the token may still be on its way.
  takeResetLinkToken();
  const config = {
    appKey: setting('appkey'),
    adrumExtUrlHttp: setting('extensions-url').replace(/^https:/, 'http:'),
    adrumExtUrlHttps: setting('extensions-url').replace(/^http:/, 'https:'),
    beaconUrlHttp: setting('beacon-url').replace(/^https:/, 'http:'),
    beaconUrlHttps: setting('beacon-url').replace(/^http:/, 'https:'),
    useHTTPSAlways: true,
    xd: { enable: true },
    resTiming: { bufSize: 200, clearResTimingOnBeaconSend: true },
    maxUrlLength: 512,
    spa: { spa2: true },
  };
  addScript({
    text: `window["adrum-start-time"] = ${Date.now()};
Object.assign((window["adrum-config"] ??= {}), ${JSON.stringify(config)});`,
  });
  addScript({ id: 'app-dynamics-eum', src: setting('agent-url') });
}

providePage('app-dynamics-eum', loadAgent);
