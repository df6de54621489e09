/**
 * Plays the native app for the page it stands in: takes the page's calls in the form of one of the three kinds of
 * shell (?shell=android, ios or channel), answers them from the bank, and records them in `shell.calls`.
 */
(() => {
  const asked = new URLSearchParams(location.search).get('shell');
  const kind = ['android', 'ios', 'channel'].includes(asked) ? asked : sessionStorage.getItem('shell.kind') || 'android';
  // The application empties this storage for each customer.
  addEventListener('pagehide', () => sessionStorage.setItem('shell.kind', kind));

  const ask = async (path, options) => {
    const response = await fetch(`/native/api${path}`, options);
    const body = await response.json();
    if (!response.ok) throw body;
    return body;
  };

  let startupData;
  const startup = () => (startupData ??= ask('/v3/startup/ui'));

  const tell = (path, body) =>
    ask(path, { method: 'PUT', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) });

  /** Of a switch, whoever begins it tells the server: here the app itself. */
  const tellProfile = (index) => tell('/v3/auth/session/profile', { selectedProfileIndex: index });

  const showNativeLogin = (parameters) => {
    const query = new URLSearchParams(Object.entries(parameters).filter(([, value]) => value)).toString();
    location.assign(`/velto:returnToNativeLogin${query && `?${query}`}`);
  };

  const openOutside = ({ url }) => {
    const address = new URL(url, location.origin);
    // The application asks for a secure address; the stand-in bank may have none.
    if (address.hostname === location.hostname) address.protocol = location.protocol;
    if (/^https?:$/.test(address.protocol)) window.open(address, '_blank', 'noopener');
  };

  const showScreen = (title, text) => {
    const screen = document.createElement('dialog');
    screen.className = 'native-screen';
    const heading = document.createElement('h1');
    heading.textContent = title;
    const paragraph = document.createElement('p');
    paragraph.textContent = text;
    screen.append(heading, paragraph);
    document.body.append(screen);
    screen.showModal();
  };

  /** The app shows such a page in a view of its own, where the application's policy has no say. */
  const showDocument = ({ html }) => {
    sessionStorage.setItem('shell.document', html);
    const view = document.createElement('dialog');
    view.className = 'native-document';
    Object.assign(view.style, { width: '100vw', maxWidth: 'none', height: '100vh', maxHeight: 'none', padding: 0, border: 0 });
    const close = document.createElement('button');
    close.textContent = 'Close';
    close.addEventListener('click', () => view.remove());
    Object.assign(close.style, { height: '3rem', width: '100%' });
    const frame = document.createElement('iframe');
    frame.title = 'A page that the application has opened';
    frame.src = '/native/document.html';
    Object.assign(frame.style, { width: '100%', height: 'calc(100% - 3.5rem)', border: 0 });
    view.append(close, frame);
    document.body.append(view);
    view.showModal();
  };

  const nothing = () => null;

  /** One white dot: enough to show that a picture arrives. */
  const QR_IMAGE =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8/5+hHgAHggJ/PchI7wAAAABJRU5ErkJggg==';

  /** One member per call that the app knows; what it returns is the answer. */
  const answers = {
    device: () => ({
      uuid: '6f0d2c1e-58b7-4c39-9a41-d2a7e90b3f15',
      os: kind === 'ios' ? 'ios' : 'android',
      platform: kind === 'ios' ? 'iOS' : 'Android',
      deviceType: 'mobile',
    }),
    csrf: async () => (await startup()).csrfToken,
    getAuthToken: async () => `native-${(await startup()).csrfToken}`,
    url: () => location.origin,
    startup,
    extensions: () => ask('/v3/extensions/assets?enabled=true'),
    theme: () => ask('/v4/themes/WEB'),
    getLocalization: async () => (await startup()).resources,
    session: () => ask('/v3/auth/session'),
    logout: async ({ errorMessage }) => {
      await fetch('/native/api/v3/auth/logout', { method: 'POST', redirect: 'manual' });
      showNativeLogin({ errorMessage });
    },
    returnToLogin: ({ username }) => showNativeLogin({ username }),
    maintenance: ({ message }) => showScreen('We’ll be right back', message || 'The bank is being maintained.'),
    openUrl: openOutside,
    download: openOutside,
    webviewInitialized: nothing,
    log: nothing,
    inAppRatingEvent: nothing,
    sectionRequiresUpdate: nothing,
    updateBadge: nothing,
    allowTabSwitch: nothing,
    openHtmlDocument: showDocument,
    openPersoneticsInsights: () => {
      location.hash = '#insights';
    },
    openZelleModal: () => void (location.hash = '#zelle'),
    closeZelleModal: () => history.back(),
    openZelleViewQRCodeModal: ({ profiles }) => showScreen('Your QR code', profiles.map(({ token }) => token).join(', ')),
    openZelleScanQRCodeModal: () => ({ name: 'Cleo Marsh', token: 'cleo@example.com' }),
    getZelleProfileQRCodes: ({ profiles }) => profiles.map((profile) => ({ ...profile, image: QR_IMAGE })),
    isFeatureIntroSeen: ({ introType }) => localStorage.getItem(`shell.seen.${introType}`) === 'true',
    setFeatureIntroSeen: ({ introType }) => localStorage.setItem(`shell.seen.${introType}`, 'true'),
    getZelleContact: () => ({ name: 'Cleo Marsh', token: 'cleo@example.com' }),
    getZelleContacts: () => [
      { name: 'Cleo Marsh', tokens: ['cleo@example.com', '(207) 555-0133'] },
      { name: 'Ann Lee', tokens: ['ann.lee@example.com'] },
      { name: 'Finn Hale', tokens: ['2075550144'] },
    ],
    hasPromptedForContacts: () => 'notDetermined',
    closeQuickActionsModal: nothing,
    storeSnapshotToken: nothing,
    toggleFingerprint: ({ enable }) => tell(`/v3/devices/${answers.device().uuid}/biometric-auth`, { enable }),
    updateUserProfile: nothing,
    selectProfile: nothing,
  };

  const calls = [];

  async function take(type, data) {
    calls.push({ type, data });
    dispatchEvent(new CustomEvent('shell:call', { detail: { type, data } }));
    const answer = (value, isError) => {
      if (!data.promiseId) return;
      // Native apps hand records over as JSON text.
      const text = value !== null && typeof value === 'object' ? JSON.stringify(value) : value;
      window.velto.resolvePromise?.(data.promiseId, text, isError);
    };
    try {
      answer((await answers[type](data)) ?? null, false);
    } catch (error) {
      answer(error instanceof Error ? error.message : error, true);
    }
  }

  if (kind === 'channel') {
    window.veltoShell = {
      postMessage(text) {
        const { type, data } = JSON.parse(text);
        void take(type, data);
      },
    };
  } else if (kind === 'ios') {
    window.velto.mobile = 'ios';
    const handlers = Object.keys(answers).map((type) => [type, { postMessage: (data) => void take(type, { ...data }) }]);
    window.webkit = { messageHandlers: Object.fromEntries(handlers) };
  } else {
    const methods = Object.keys(answers).map((type) => [type, (text) => void take(type, JSON.parse(text))]);
    window.Android = Object.fromEntries(methods);
  }

  window.shell = {
    kind,
    calls,
    /** Sends one of the native app's messages to the web application. */
    async send(message) {
      if (message.type === 'selectProfile') await tellProfile(message.index);
      window.velto.sendMessage(JSON.stringify(message));
    },
  };
})();
