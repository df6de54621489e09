export * from './accountLabels';
export * from './contact';
export { contrastColor } from './contrastColor';
export * from './dates';
export { getErrorMessages } from './getErrorMessages';
export * from './money';
export * from './numbers';
export * from './scrolling';
export { mapSettingsToFlags } from './mapSettingsToFlags';
