/*
 * Builds the switches of the login screens and the pair of tabs for persons and businesses. The
 * value of a switch is the state it starts in: off for remembering the device, on for saving a
 * user name. Each identifier is an answer template as JSON text.
 */
import { translate, type TransformerContext } from '../context';
import type { NativeScreenItem } from '../screen';
import * as templates from '../templates';

export const getRememberDeviceChallengeItem = (context: TransformerContext): NativeScreenItem => ({
  type: 'REMEMBER_DEVICE',
  data: {
    challengeName: 'rememberDevice',
    identifier: JSON.stringify(templates.buildRememberDeviceResponse()),
    title: translate(context, 'login.remember-device'),
    value: false,
  },
});

export const getRememberUsernameChallengeItem = (context: TransformerContext): NativeScreenItem => ({
  type: 'SAVE_USERNAME',
  data: {
    challengeName: 'saveUsername',
    identifier: JSON.stringify(templates.buildRememberUsernameResponse()),
    tabIndex: 0,
    title: translate(context, 'login.remember-username'),
    value: true,
  },
});

/**
 * Has the same type as the personal switch, so the name, the template and the tabIndex set the two
 * apart.
 */
export const getRememberBusinessUsernameChallengeItem = (context: TransformerContext): NativeScreenItem => ({
  type: 'SAVE_USERNAME',
  data: {
    challengeName: 'saveBusinessUsername',
    identifier: JSON.stringify(templates.buildRememberBusinessUsernameResponse()),
    tabIndex: 1,
    title: translate(context, 'login.business.username.save'),
    value: true,
  },
});

/**
 * The places match the tabIndex of the other elements, PERSONAL at 0 and BUSINESS at 1. Swapping
 * them would show the fields under the wrong tab.
 */
export const getTabSegmentsInformation = (): NativeScreenItem => ({
  type: 'TAB_SEGMENT',
  data: {
    challengeName: 'tabSegment',
    identifier: JSON.stringify(templates.buildTagSegmentsInformationResponse()),
    segments: ['PERSONAL', 'BUSINESS'],
  },
});
