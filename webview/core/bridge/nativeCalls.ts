/** The device as the store keeps it: the native app's own record, or what a browser can tell. */
export interface DeviceInfo {
  /**
   * Every named member is optional, so readers have to cope with its absence.
   */
  uuid?: string;
  fingerprint?: string;
  os?: 'ios' | 'android';
  platform?: 'iOS' | 'Android';
  deviceType?: 'tablet' | 'mobile';
  [member: string]: unknown;
}

/**
 * Type and object share one name; the type is the union of the object's values, so a new entry
 * widens it by itself.
 */
export type BadgeFeature = (typeof BadgeFeature)[keyof typeof BadgeFeature];
export const BadgeFeature = { Alerts: 'alerts', Messages: 'messages', Approvals: 'approvals' } as const;

export type NativePermissionStatus = (typeof NativePermissionStatus)[keyof typeof NativePermissionStatus];
export const NativePermissionStatus = {
  Granted: 'granted',
  Denied: 'denied',
  NotDetermined: 'notDetermined',
} as const;

export type NativeModal = (typeof NativeModal)[keyof typeof NativeModal];
export const NativeModal = { ZelleReadyContacts: 'ZelleReadyContacts', QRCode: 'QRCode' } as const;

/**
 * A type-level pair only: requestNative takes its argument type from payload and the type of its
 * promise from answer. An undefined payload means that no second argument is accepted.
 */
interface Call<Payload = undefined, Answer = unknown> {
  payload: Payload;
  answer: Answer;
}

/** The calls that the native app answers. Features with calls of their own add them by declaring this module. */
export interface NativeCalls {
  /**
   * The answer type is a promise to the compiler, not a check: requestNative parses JSON text
   * where it can and passes on whatever results.
   */
  device: Call<undefined, DeviceInfo>;
  csrf: Call<undefined, string>;
  getAuthToken: Call<undefined, string>;
  url: Call<undefined, string>;
  /**
   * Without a stated answer the result is unknown, so a caller must narrow it before use.
   */
  startup: Call;
  extensions: Call;
  theme: Call;
  getLocalization: Call<undefined, Record<string, string>>;
  session: Call;
  webviewInitialized: Call;
  /**
   * Both members may be missing, yet requestNative still demands the object itself.
   */
  logout: Call<{ reason?: string; errorMessage?: string }>;
  maintenance: Call<{ message?: string }>;
  /**
   * The message is JSON text already, as logToNative writes it, so shells that take text receive
   * it encoded twice.
   */
  log: Call<{ message: string }>;
  inAppRatingEvent: Call<{ eventName: string }>;
  sectionRequiresUpdate: Call<{ section: string }>;
  updateBadge: Call<{ type: BadgeFeature }>;
  allowTabSwitch: Call<{ isTabSwitchingAllowed: boolean; confirmation?: unknown }>;
  openUrl: Call<{ url: string; navigation?: unknown; contentType?: string }>;
  download: Call<{ url: string }>;
  openHtmlDocument: Call<{ html: string }>;
  openPersoneticsInsights: Call;
  openZelleModal: Call<{ href: string }>;
  closeZelleModal: Call;
  closeQuickActionsModal: Call;
  /**
   * A null token still reaches the app, since JSON keeps null but drops undefined members.
   */
  storeSnapshotToken: Call<{ token: string | null }>;
  toggleFingerprint: Call<{ enable: boolean }>;
  updateUserProfile: Call<{ userProfile: unknown; index: number }>;
  selectProfile: Call<{ index: number }>;
}
