/*
 * Describes a login screen as the app receives it: titles, items and actions, with the texts
 * translated and the answers prepared as JSON text. The builders make the parts, and `buildScreen`
 * joins them with those members of the envelope that the next answer needs.
 */
import type { AskingEnvelope, ChallengeEnvelope } from './challenge';

export interface NativeScreenTitle {
  type: string;
  text: string;
}

export interface NativeFieldValidators {
  length: { min: number; max: number; message: string };
  regex?: { expression: string; message: string };
  /**
   * `identifier` names the other field, whose content has to be the same.
   */
  confirmation?: { identifier: string; message: string };
}

/**
 * Holds an address to open or a dialog to show; the builders set one of the two.
 */
export interface NativeLinkButton {
  title: string;
  url?: string;
  buttonDialog?: { type: string; url: string };
}

export interface NativeChoice {
  type?: string;
  /**
   * Null for a factor without a known text, undefined for an item without a value.
   */
  title: string | null | undefined;
  subTitle?: string;
  description?: string | null;
  value: string;
  disabled?: boolean;
  masked?: boolean;
  /**
   * Present on the choice for a new destination, which has to be typed in.
   */
  input?: {
    title: string;
    description?: string;
    placeholder: string;
    validators: NativeFieldValidators;
  };
}

/**
 * One shape serves all elements: `type` tells which members of `data` to expect, and the builders
 * fill just those.
 */
export interface NativeScreenItem {
  type: string;
  data: {
    challengeName?: string;
    /** Comes back unchanged with what was entered, and says how to answer. */
    identifier?: string;
    /** The segment that the element belongs to: 0 for persons, 1 for businesses. */
    tabIndex?: number;
    title?: string;
    placeholder?: string;
    validators?: NativeFieldValidators;
    isSecure?: boolean;
    isEditable?: boolean;
    displayText?: string;
    value?: boolean;
    items?: NativeChoice[];
    questions?: string[];
    segments?: string[];
    buttons?: NativeLinkButton[];
    button?: { iconType: string; buttonDialog: { type: string } };
    titles?: NativeScreenTitle[];
    token?: string;
  };
}

export interface NativeConfirmDialog {
  title?: string;
  message: string;
  cancel: string;
  confirm: string;
}

export interface NativeScreenAction {
  identifier: string;
  type: string;
  title: string;
  inAppRatingKey?: string;
  tabIndex?: number;
  /** What to post, as JSON text. */
  challenge?: string;
  dialog?: NativeConfirmDialog;
}

export interface NativeLoginScreen {
  type?: string;
  titles?: NativeScreenTitle[];
  /**
   * A null keeps the place of an item that is not shown.
   */
  items: (NativeScreenItem | null)[];
  actions: NativeScreenAction[];
  token?: string;
  authenticated?: boolean;
  isAuthenticated?: boolean;
  previousItems?: ChallengeEnvelope['previousItems'];
  responseValue?: string;
}

/** A screen that hands the envelope's members on to the answer. */
export function buildScreen(
  { challenge, isAuthenticated, token, previousItems }: AskingEnvelope,
  parts: Pick<NativeLoginScreen, 'items' | 'titles' | 'actions'> & { type?: string },
): NativeLoginScreen {
  // The order of the spread matters: a type among the parts replaces the challenge's own, while
  // the envelope's members come last and cannot be replaced.
  return { type: challenge.type, ...parts, isAuthenticated, token, previousItems };
}
