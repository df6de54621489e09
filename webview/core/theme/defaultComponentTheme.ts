/*
 * Builds the fallback styles, keyed by component and colour variant, with colours written mostly
 * as palette paths instead of values. Small builders take an accent and return the shape one kind
 * of component reads; one helper runs a builder for several palette groups and makes the keys. No
 * theme is touched here: the paths are replaced later, when a theme is created or a component asks
 * for its styles. Many default variants are written out, because their accent comes from the
 * callToAction group and not from the default one.
 */
import { financeStyles } from './financeStyles';
import type { ComponentStyles } from './types';

/**
 * Palette groups that can become the end of a key. The error group is not among them, so entries
 * such as tagError name its colours directly.
 */
type Group = 'default' | 'primary' | 'secondary' | 'callToAction';

/**
 * A path, not a colour: it becomes a value only when resolved against a theme. A path the theme
 * doesn't have stays in the styles as plain text.
 */
const white = 'palette.common.white';
/**
 * Used on white and on the default background alike, so the default group's contrast colour has to
 * be readable on both.
 */
const text = 'palette.default.contrastText';

/** One entry per colour variant: "input" and the group "primary" make "inputPrimary". */
function variants(component: string, groups: Group[], make: (accent: string) => ComponentStyles) {
  // The key must match what getColorVariantStyles puts together, or the lookup finds nothing:
  // "button" and "callToAction" give buttonCallToAction. The builder receives
  // "palette.callToAction" without a shade, so it or its caller has to add ".main" or another
  // member.
  return Object.fromEntries(
    groups.map((group) => [component + group[0]?.toUpperCase() + group.slice(1), make(`palette.${group}`)]),
  );
}

/**
 * Only for the text and outlined buttons, whose default variant ignores the accent and takes the
 * plain text colour.
 */
const neutral: Group[] = ['default'];
/**
 * Leaves out the default group, so that spreading these variants doesn't replace a default entry
 * written just before them.
 */
const accents: Group[] = ['primary', 'secondary'];
const withAction: Group[] = [...accents, 'callToAction'];

/**
 * Accent and border are separate because they differ in the default variant: inputDefault focuses
 * in callToAction and has a grey border, while inputPrimary passes "palette.primary.main" for
 * both. Both must be full paths with a shade. Select styles spread this record, so a change here
 * reaches them, too.
 */
const field = (accent: string, border: string): ComponentStyles => ({
  backgroundColor: white,
  textColor: text,
  borderColor: border,
  focusColor: accent,
  placeholderColor: 'palette.grey.main',
  errorColor: 'palette.error.main',
  disabled: { backgroundColor: 'palette.grey.light', textColor: 'palette.grey.dark', borderColor: 'palette.grey.light' },
});

/**
 * Unlike in a text field, the border at rest is grey in every variant; the accent shows only on
 * hover and when checked.
 */
const choice = (accent: string): ComponentStyles => ({
  backgroundColor: white,
  textColor: text,
  borderColor: 'palette.grey.main',
  errorColor: 'palette.error.main',
  hover: { borderColor: accent },
  checked: { backgroundColor: accent, borderColor: accent, iconColor: white },
  disabled: { backgroundColor: 'palette.grey.light', textColor: 'palette.grey.dark', borderColor: 'palette.grey.main' },
});

/**
 * Adds the open list to the look of a field, whose disabled colours it keeps. Hover is the light
 * callToAction shade whatever the accent, so only the selected entry tells the variants apart.
 */
const listbox = (accent: string, border: string): ComponentStyles => ({
  ...field(accent, border),
  hover: { backgroundColor: 'palette.callToAction.light', textColor: text },
  selected: { backgroundColor: accent, textColor: white },
});

/**
 * The accent marks nothing but the selected day. Disabled days keep the white background and
 * differ by their grey text alone.
 */
const calendar = (accent: string): ComponentStyles => ({
  backgroundColor: white,
  textColor: text,
  borderColor: 'palette.grey.light',
  hover: { backgroundColor: 'palette.callToAction.light', textColor: text },
  selected: { backgroundColor: accent, textColor: white },
  disabled: { backgroundColor: white, textColor: 'palette.grey.main' },
});

/**
 * The colour of the checked state lies flat here, not in a nested "checked" record as for
 * checkboxes. An override has to use the same name, since merging goes by name and depth: a nested
 * one would only stand beside this member.
 */
const toggle = (accent: string): ComponentStyles => ({
  knobColor: white,
  backgroundColor: 'palette.grey.main',
  borderColor: 'palette.grey.main',
  checkedBackgroundColor: accent,
});

/**
 * The step colours are nested under "navigation". Merging fills at every depth, so a bank that
 * overrides activeBubbleColor alone keeps the other five.
 */
const wizard = (accent: string): ComponentStyles => ({
  backgroundColor: 'palette.default.main',
  textColor: text,
  navigation: {
    activeBubbleColor: accent,
    activeBubbleTextColor: white,
    activeTextColor: accent,
    inactiveBubbleColor: 'palette.grey.main',
    inactiveBubbleTextColor: white,
    inactiveTextColor: 'palette.grey.dark',
  },
});

/**
 * Expects a group without a shade: "palette.error" gives "palette.error.main" and
 * "palette.error.contrastText". With "palette.error.main" the result would be
 * "palette.error.main.main", which names nothing and would stay as text.
 */
const solid = (accent: string): ComponentStyles => ({ backgroundColor: `${accent}.main`, textColor: `${accent}.contrastText` });

/**
 * Here the group does include its shade, since the error notice uses the dark one. The text colour
 * cuts off the last part: "palette.error.dark" becomes "palette.error" and then
 * "palette.error.contrastText". The border is only a shade of grey, such as "light", while the
 * icon background is a full path.
 */
const notice = (group: string, border: string, iconBackgroundColor: string): ComponentStyles => ({
  backgroundColor: group,
  borderColor: `palette.grey.${border}`,
  textColor: `${group.slice(0, group.lastIndexOf('.'))}.contrastText`,
  iconBackgroundColor,
});

/**
 * The styles of every component and page element where the bank's theme says
 * nothing else. Texts such as "palette.primary.main" stand for the theme's value.
 */
export const defaultComponentTheme: Record<string, ComponentStyles> = {
  ...variants('avatar', ['default', 'primary', 'callToAction'], solid),

  tagDefault: { backgroundColor: 'palette.default.main', textColor: text, borderColor: 'palette.grey.light' },
  tagPrimary: {
    backgroundColor: 'palette.primary.contrastText',
    textColor: 'palette.primary.main',
    borderColor: 'palette.primary.main',
  },
  tagError: {
    backgroundColor: 'palette.error.main',
    textColor: 'palette.error.contrastText',
    borderColor: 'palette.error.main',
  },
  tagCallToAction: {
    backgroundColor: 'palette.callToAction.main',
    textColor: 'palette.callToAction.contrastText',
    borderColor: 'palette.callToAction.main',
  },

  tabsDefault: {
    backgroundColor: white,
    textColor: 'palette.grey.dark',
    activeTextColor: 'palette.callToAction.main',
    activeIndicatorColor: 'palette.callToAction.main',
    uppercase: false,
    scroll: { backgroundColor: white, textColor: text },
  },
  ...variants('pills', accents, (accent) => ({
    backgroundColor: white,
    textColor: `${accent}.main`,
    borderColor: `${accent}.main`,
    selected: solid(accent),
  })),

  pageHeaderDefault: { backgroundColor: 'palette.default.main', textColor: text },
  ...variants('pageHeader', accents, solid),
  sectionHeaderDefault: { textColor: text, inset: true },
  ...variants('sectionHeader', accents, (accent) => ({ ...solid(accent), borderColor: `${accent}.main`, inset: true })),
  sectionContainerDefault: { backgroundColor: 'palette.default.main', textColor: text },
  ...variants('sectionContainer', accents, (accent) => ({ backgroundColor: `${accent}.light`, textColor: text })),

  buttonDefault: { backgroundColor: 'palette.grey.light', textColor: text },
  ...variants('button', withAction, solid),
  ...['textButton', 'outlinedButton'].reduce<Record<string, ComponentStyles>>(
    (entries, name) => ({
      ...entries,
      ...variants(name, neutral, () => ({ color: text })),
      ...variants(name, withAction, (accent) => ({ color: `${accent}.main` })),
    }),
    {},
  ),

  inputDefault: field('palette.callToAction.main', 'palette.grey.main'),
  ...variants('input', accents, (accent) => field(`${accent}.main`, `${accent}.main`)),
  selectDefault: listbox('palette.callToAction.main', 'palette.grey.main'),
  ...variants('select', accents, (accent) => listbox(`${accent}.main`, `${accent}.main`)),
  radioDefault: choice('palette.callToAction.main'),
  ...variants('radio', accents, (accent) => choice(`${accent}.main`)),
  checkboxDefault: choice('palette.callToAction.main'),
  ...variants('checkbox', withAction, (accent) => choice(`${accent}.main`)),
  toggleDefault: toggle('palette.callToAction.main'),
  ...variants('toggle', accents, (accent) => toggle(`${accent}.main`)),
  datepickerDefault: calendar('palette.callToAction.main'),
  ...variants('datepicker', accents, (accent) => calendar(`${accent}.main`)),
  wizardLayoutDefault: wizard('palette.callToAction.main'),
  ...variants('wizardLayout', accents, (accent) => wizard(`${accent}.main`)),

  ...variants('card', withAction, (accent) => ({ ...solid(accent), hoverColor: `${accent}.dark` })),
  paginationDefault: {
    backgroundColor: white,
    textColor: 'palette.callToAction.main',
    borderColor: 'palette.grey.light',
    hover: { backgroundColor: 'palette.callToAction.light' },
    active: solid('palette.callToAction'),
    disabled: { textColor: 'palette.grey.main' },
  },

  body: { focusOutlineColor: 'palette.primary.dark' },
  nprogress: { spinnerColor: 'palette.callToAction.main', barColor: 'palette.callToAction.main' },
  header: { backgroundColor: white, textColor: text, borderColor: 'palette.grey.light' },
  altHeader: solid('palette.primary'),
  menuButton: { backgroundColor: white, textColor: text },
  navigation: {
    ...solid('palette.primary'),
    activeColor: 'palette.primary.contrastText',
    activeUnderline: 'palette.primary.contrastText',
  },
  subNavigation: {
    backgroundColor: white,
    textColor: text,
    activeColor: 'palette.callToAction.main',
    activeTextColor: 'palette.callToAction.main',
  },
  sideNavigation: {
    backgroundColor: white,
    textColor: text,
    activeBackgroundColor: 'palette.callToAction.light',
    activeTextColor: 'palette.callToAction.dark',
  },
  footer: solid('palette.primary'),
  loginImageOverlay: { backgroundColor: 'palette.primary.main', textColor: 'palette.primary.contrastText' },
  scrollToTop: solid('palette.callToAction'),
  alertBadge: solid('palette.error'),

  successNotification: notice('palette.primary.main', 'main', 'palette.primary.contrastText'),
  errorNotification: notice('palette.error.dark', 'main', 'palette.error.contrastText'),
  warningNotification: notice('palette.default.main', 'light', 'palette.error.dark'),
  infoNotification: notice('palette.default.main', 'light', 'palette.primary.main'),

  ...financeStyles,
};
