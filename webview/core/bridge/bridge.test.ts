/*
 * Checks the bridge in both directions: calls from the page to the native app with their answers,
 * and messages that the app sends unasked. Fake shells put what they receive into the shared list
 * sent, and a test takes the promise id from there to answer the call as the app would. The shell
 * is chosen through globals on window and velto, so each test installs one first and the clean-up
 * removes it again. The last group replaces the store and watches the event service to see what a
 * message sets off.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { eventService } from '@/core/events';
import { velto } from '@/core/global';
import { nativeLogout, requestDevice, requestNative, resolvePromise, sendMessage } from '.';

interface Delivery {
  type: string;
  data: { promiseId?: string; [member: string]: unknown };
}

/**
 * Entries stand in the order of the calls, so sent[0] is the first call. The list is replaced
 * before each test.
 */
let sent: Delivery[] = [];

/** Each shell as the page meets it; what arrives there is collected. */
const shells: Record<string, () => void> = {
  'single-channel': () => {
    // The single channel wins over this setting, because deliver looks for veltoShell before it
    // reads velto.mobile.
    velto.mobile = 'android';
    window.veltoShell = {
      postMessage: (text) => {
        const { type, promiseId, data } = JSON.parse(text);
        // The id travels twice, beside the data and within it. A mismatch throws inside deliver,
        // which catches it, so it would show up as a missing entry in sent.
        expect(data.promiseId).toBe(promiseId);
        sent.push({ type, data });
      },
    };
  },
  iOS: () => {
    velto.mobile = 'ios';
    // This shell gets the data as an object, while the Android methods below get JSON text and
    // have to parse it.
    const handler = (type: string) => ({ postMessage: (data: any) => void sent.push({ type, data }) });
    window.webkit = { messageHandlers: { device: handler('device'), csrf: handler('csrf'), logout: handler('logout') } };
  },
  Android: () => {
    velto.mobile = 'android';
    const method = (type: string) => (text: string) => void sent.push({ type, data: JSON.parse(text) });
    window.Android = { device: method('device'), csrf: method('csrf'), logout: method('logout') };
  },
};

beforeEach(() => {
  sent = [];
});

afterEach(() => {
  // A leftover veltoShell would take the calls meant for the other two shells.
  delete velto.mobile;
  delete velto.store;
  delete window.veltoShell;
  delete window.webkit;
  delete window.Android;
});

describe.each(Object.keys(shells))('in the %s shell', (shell) => {
  beforeEach(() => shells[shell]!());

  it('overlapping calls get their own answers, in whatever order these come', async () => {
    const device = requestDevice();
    const token = requestNative('csrf');
    expect(sent.map(({ type }) => type)).toEqual(['device', 'csrf']);

    // requestDevice has put resolvePromise on velto, so it must run before this line. The second
    // call is answered first: 'abc' is no JSON and stays text, while the device's answer is parsed
    // into a record.
    velto.resolvePromise!(sent[1]!.data.promiseId!, 'abc');
    velto.resolvePromise!(sent[0]!.data.promiseId!, '{"uuid":"d-1"}');
    expect(await token).toBe('abc');
    expect(await device).toEqual({ uuid: 'd-1' });
  });

  it('a logout carries a promise id only where it is answered', () => {
    nativeLogout('bye', '');
    // The id is random, so it is taken out before the rest is compared.
    const { promiseId, ...data } = sent[0]!.data;
    expect(data).toEqual({ reason: 'bye', errorMessage: '' });
    // The other shells are served by deliver directly, which adds no id and leaves no pending call
    // behind.
    expect(Boolean(promiseId)).toBe(shell === 'single-channel');
  });
});

describe('answers', () => {
  beforeEach(() => shells.Android!());

  it('with the error flag reject with what the native app gave', async () => {
    const call = requestNative('csrf');
    resolvePromise(sent[0]!.data.promiseId!, { code: 'no' }, true);
    await expect(call).rejects.toEqual({ code: 'no' });
  });

  it('keep every digit of a long token', async () => {
    const call = requestNative('csrf');
    // Parsed as a number this would become 1.2345678901234568e+22. Its text differs from the
    // answer, so the original text is kept.
    resolvePromise(sent[0]!.data.promiseId!, '12345678901234567890123');
    expect(await call).toBe('12345678901234567890123');
  });

  it('to unknown calls are ignored', () => {
    // The second name exists on every plain object through its prototype; only an own-property
    // check keeps it from being taken for a pending call.
    for (const id of ['never-sent', 'constructor']) expect(() => resolvePromise(id, 'x')).not.toThrow();
  });
});

it('a call that the shell does not know is reported and stays open', () => {
  // No Android object is installed, so deliver fails on looking up the method and passes the
  // caught error to console.debug. The promise is not rejected.
  velto.mobile = 'android';
  const debug = vi.spyOn(console, 'debug').mockImplementation(() => {});
  void requestNative('csrf');
  expect(debug).toHaveBeenCalledWith(expect.any(Error));
});

it('outside the native app a call only leaves a note', () => {
  const debug = vi.spyOn(console, 'debug').mockImplementation(() => {});
  void requestNative('webviewInitialized');
  expect(debug).toHaveBeenCalledExactlyOnceWith('Mobile communication unavailable.');
});

describe('messages of the native app', () => {
  // Lists the store actions first and the events after them, whatever order they happened in.
  const received = (message: unknown) => {
    const dispatch = vi.fn();
    velto.store = { dispatch } as any;
    const events = vi.spyOn(eventService, 'dispatchEvent');
    sendMessage(message);
    return [...dispatch.mock.calls.map(([action]) => action), ...events.mock.calls];
  };

  // Each row holds a message and its expected effects. Index 0 must count as a real index,
  // 'toString' must not be found on the prototype, and broken JSON must not throw.
  it.each([
    ['{"type":"selectProfile","index":2}', [{ type: 'SELECT_PROFILE', id: 2, silent: true }]],
    [
      { type: 'updateUserProfile', profile: { firstName: 'Ann' }, index: 0 },
      [{ type: 'UPDATE_PROFILE', profile: { firstName: 'Ann', id: 0 }, silent: true }],
    ],
    [
      { type: 'sectionRequiresUpdate', section: 'accounts' },
      [['sectionRequiresUpdate', 'accounts'], ['sectionRequiresUpdate:accounts']],
    ],
    [{ type: 'featureTourCompleted' }, [['featureTourCompleted']]],
    [{ type: 'mxCreateRecipient', memberId: 'M-1' }, [['mxCreateRecipient', 'M-1']]],
    [{ type: 'updateBadgeCount', feature: 'approvals' }, [{ type: 'UPDATE_APPROVALS_COUNT' }]],
    [{ type: 'updateBadgeCount', feature: 'messages' }, []],
    [{ type: 'selectProfile' }, []],
    [{ type: 'updateUserProfile', index: 1 }, []],
    [{ type: 'toString' }, []],
    ['{"type":', []],
    ['null', []],
    [undefined, []],
  ])('%j', (message, effects) => {
    expect(received(message)).toEqual(effects);
  });
});
