/*
 * Exercises the theme module through its public entry: unit and colour helpers, the layering of a
 * bank's styles over the built-in ones, the page-wide rules and the contrast of colours. Records
 * sent straight through `createTheme` show how component styles are merged. Those that need
 * `styles.global` go through `setTheme` and `themeReducer`, because the global rules are added
 * there.
 */
import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { describe, expect, it } from 'vitest';
import {
  createTheme,
  defaultComponentTheme,
  fadeColor,
  getColorVariantStyles,
  getComponentStyles,
  mediaQueries,
  pxToRem,
  setTheme,
  shadeColor,
  spacing,
  themeReducer,
  ThemeProvider,
} from '.';
import { themes } from '../../../sandbox/areas/themes';
import { unreadablePairs } from './unreadablePairs';

// A maximum ends 0.02px below the minimum of the next width, so `md.max` (767.98px) and `md.min`
// (768px) can't both match. The arguments of `spacing` are indexes into 0, 4, 8, 16, 24, 32: steps
// 1 and 3 pick 4 and 16 pixels, which divided by 16 give 0.25rem and 1rem. An undefined step drops
// out instead of becoming 0rem.
it.each([
  ['md min', mediaQueries.md.min, '@media (min-width: 768px)'],
  ['md max', mediaQueries.md.max, '@media (max-width: 767.98px)'],
  ['xs min', mediaQueries.xs.min, '@media (min-width: 0px)'],
  ['xs max', mediaQueries.xs.max, '@media (max-width: 319.98px)'],
  ['xl max', mediaQueries.xl.max, '@media (max-width: 1199.98px)'],
  ['two steps of spacing', spacing(1, 3), '0.25rem 1rem'],
  ['a step left out', spacing(0, undefined, 5), '0rem 2rem'],
  ['pixels', pxToRem(44), '2.75rem'],
  ['a faded short colour', fadeColor('#fff'), 'rgba(255, 255, 255, 0.08)'],
  ['a faded name', fadeColor('black', 0.5), 'rgba(0, 0, 0, 0.5)'],
  ['a shaded colour', shadeColor('rgb(100, 50, 0)'), 'rgb(90, 45, 0)'],
  ['no colour at all', fadeColor('inherit'), 'inherit'],
])('%s', (_name, actual, expected) => expect(actual).toBe(expected));

describe('styles of a component', () => {
  // One override is a plain colour and the other, nested one a palette path, so both the merging
  // and the resolving of paths are covered at two depths.
  const theme = createTheme({
    palette: { primary: { main: '#123456' } },
    overrides: {
      tagPrimary: { borderColor: '#022849' },
      inputDefault: { disabled: { textColor: 'palette.primary.main' } },
    },
  });

  it('are the bank’s own, and the built-in ones at every depth where the bank is silent', () => {
    expect(getComponentStyles('tagPrimary', theme)).toEqual({
      borderColor: '#022849',
      backgroundColor: '#ffffff',
      textColor: '#123456',
    });
    expect(getComponentStyles('inputDefault', theme).disabled).toMatchObject({
      textColor: '#123456',
      backgroundColor: theme.palette.grey.light,
    });
    expect(theme.colors.tagPrimary).toMatchObject({ borderColor: '#022849', textColor: '#123456' });
  });

  it('follow the colour of the props', () => {
    expect(getColorVariantStyles('button', theme, { color: 'callToAction' }).backgroundColor).toBe(
      theme.palette.callToAction.main,
    );
    // Without a colour among the props the lookup ends at the `Default` variant.
    expect(getColorVariantStyles('button', theme, {})).toEqual(getComponentStyles('buttonDefault', theme));
  });
});

it('has 82 built-in entries whose every palette path leads to a colour', () => {
  // A guard on the size of the table: whoever adds or removes an entry has to change this number
  // too.
  expect(Object.keys(defaultComponentTheme)).toHaveLength(82);
  // Searching the serialized record finds an unresolved path at any depth.
  expect(JSON.stringify(createTheme().defaultComponentTheme)).not.toContain('palette.');
});

describe('page-wide styles', () => {
  it('of the bank win over the application’s, which fill what is missing', () => {
    const { styles } = themeReducer({}, setTheme({ styles: { global: { '.bank': {}, 'body': { color: 'ivory', background: 'navy' } } } }));
    const { main } = createTheme().palette.default;
    expect(styles?.global?.body).toMatchObject({ color: 'ivory', backgroundColor: main });
    // `.bank` stands before `body` in the bank's record and still ends up last: `body` keeps the
    // place the application gave it, and new selectors follow.
    expect(Object.keys(styles?.global ?? {}).at(-1)).toBe('.bank');
    // Whichever comes last wins.
    expect(Object.keys(styles?.global?.body).slice(-2)).toEqual(['color', 'background']);
  });

  it('leave nothing of an earlier theme behind', () => {
    const store = createStore(combineReducers({ theme: themeReducer }));
    const page = () => [...document.querySelectorAll('style')].map((style) => style.textContent).join('');
    store.dispatch(setTheme({ styles: { global: { '.bank-one': { color: '#010101' } } } }));
    render(
      <Provider store={store}>
        <ThemeProvider />
      </Provider>,
    );
    expect(page()).toContain('.bank-one');
    // This mounts a second tree while the first provider is still there with its store unchanged,
    // so the rules of the earlier theme have to give way without an unmount.
    render(
      <Provider store={store}>
        <ThemeProvider theme={{ styles: { global: { '.bank-two': { color: '#020202' } } } }} />
      </Provider>,
    );
    expect(page()).toContain('.bank-two');
    expect(page()).not.toContain('.bank-one');
  });

  it('give a toast no border when the bank wants none', () => {
    // Only the success kind is overridden; the error toast has to keep its built-in border, as
    // each kind reads its own record.
    const { styles } = themeReducer({}, setTheme({ overrides: { successNotification: { borderColor: '' } } }));
    expect(styles?.global?.['.toaster-container.toast-success'].border).toBe('none');
    expect(styles?.global?.['.toaster-container.toast-error'].border).toMatch(/^1px solid #/);
  });
});

// Comparing with an empty list, not a length, makes a failure print the names and colours of the
// offending pairs.
it.each([['the built-in theme', {}], ...Object.entries(themes)])('%s has no text that is hard to read', (_name, theme) => {
  expect(unreadablePairs(createTheme(theme))).toEqual([]);
});
