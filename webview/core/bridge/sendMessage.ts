/*
 * Turns what the native app pushes into store actions and page events. sendMessage decodes the
 * message, requires a record with a text type, and looks that type up in a table of receivers. A
 * receiver that needs further members checks them itself and silently drops a message that does
 * not fit. No promise id is involved, so this path is independent of the pending calls.
 */
import { ActionType } from '@/core/actions/ActionType';
import { eventService } from '@/core/events';
import { dispatch } from '@/core/global';
import { BadgeFeature } from './nativeCalls';

declare module '@/core/global' {
  interface VeltoGlobal {
    sendMessage?: typeof sendMessage;
  }
}

type Message = Record<string, unknown>;

/**
 * Arrays are objects too and are shut out here.
 */
const isRecord = (value: unknown): value is Message =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What the native app may send unasked. */
const NativeInboundMessageType = {
  UpdateUserProfile: 'updateUserProfile',
  SelectProfile: 'selectProfile',
  SectionRequiresUpdate: 'sectionRequiresUpdate',
  FeatureTourCompleted: 'featureTourCompleted',
  MxCreateRecipient: 'mxCreateRecipient',
  UpdateBadgeCount: 'updateBadgeCount',
} as const;

const receivers: Record<string, (message: Message) => void> = {
  [NativeInboundMessageType.UpdateUserProfile]: ({ profile, index }) => {
    // The type check lets index 0 through, which a plain truth test would drop.
    if (!isRecord(profile) || typeof index !== 'number') return;
    // The id comes after the spread, so the index replaces any id the profile brings along.
    dispatch({ type: ActionType.UPDATE_PROFILE, profile: { ...profile, id: index }, silent: true });
  },
  [NativeInboundMessageType.SelectProfile]: ({ index }) => {
    if (typeof index === 'number') dispatch({ type: ActionType.SELECT_PROFILE, id: index, silent: true });
  },
  [NativeInboundMessageType.SectionRequiresUpdate]: ({ section }) => {
    if (!section || typeof section !== 'string') return;
    // Two events go out: a general one with the section as its argument, and one named after the
    // section, such as sectionRequiresUpdate:accounts.
    eventService.dispatchEvent('sectionRequiresUpdate', section);
    eventService.dispatchEvent(`sectionRequiresUpdate:${section}`);
  },
  [NativeInboundMessageType.FeatureTourCompleted]: () => eventService.dispatchEvent('featureTourCompleted'),
  [NativeInboundMessageType.MxCreateRecipient]: ({ memberId }) => {
    if (memberId) eventService.dispatchEvent('mxCreateRecipient', memberId);
  },
  [NativeInboundMessageType.UpdateBadgeCount]: ({ feature }) => {
    // Other features, such as messages, cause no action.
    if (feature === BadgeFeature.Approvals) dispatch({ type: ActionType.UPDATE_APPROVALS_COUNT });
  },
};

function readMessage(message: unknown): unknown {
  if (typeof message !== 'string') return message;
  try {
    return JSON.parse(message);
  } catch {
    // Broken JSON becomes undefined, which the record check in sendMessage then refuses.
    return undefined;
  }
}

/** Takes a message of the native app, as a record or its JSON text. Anything else is ignored. */
export function sendMessage(message: unknown): void {
  const received = readMessage(message);
  if (!isRecord(received) || typeof received.type !== 'string') return;
  // The type comes from outside; without the own-property check 'toString' would find an inherited
  // function and call it.
  if (Object.hasOwn(receivers, received.type)) receivers[received.type]?.(received);
}
