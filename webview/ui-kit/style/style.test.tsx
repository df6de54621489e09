/*
 * Checks which class names `classNameBuilder` puts together, and in which order, and which props a
 * `styled` component lets through to its element. The first part compares plain strings from a
 * table; the second renders a box and reads the DOM.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { classNameBuilder, styled } from '.';

// Each row holds a title, the base words, the props, the options and the expected classes. In the
// third, `primary` from `className` is dropped because the colour has already added it, while the
// second base word is appended without that check.
it.each([
  ['the colour after the first base word', 'page-header extra', {}, {}, 'page-header default extra'],
  ['no base word', '', { color: 'callToAction', block: true, className: 'w-100' }, {}, 'call-to-action block w-100'],
  ['nothing twice but base words', 'radio primary', { color: 'primary', className: 'primary x' }, {}, 'radio primary x primary'],
  ['flags that count as true', 'a', { disabled: 1, contrast: '', reverse: 'yes' }, {}, 'a default disabled reverse'],
  ['further flags', 'page-header', { keepColor: true }, { customProps: ['keepColor'] }, 'page-header default keep-color'],
  ['an invalid field', 'a', { valid: false, required: true }, {}, 'a default required invalid'],
  ['a valid field', 'a', { valid: true }, {}, 'a default'],
  ['another default colour', 'a', { color: '' }, { defaultPaletteProp: 'primary' }, 'a primary'],
])('classes: %s', (_name, base, props, options, expected) => {
  expect(classNameBuilder(base, props, options)).toBe(expected);
});

it('hands on to the element what the styles do not use up', () => {
  const Box = styled('div', { ignoredForwardProps: ['tall'] })<{ tall: boolean; color?: string }>(({ tall }) => ({
    height: tall ? 20 : 10,
  }));
  render(
    <Box tall color="primary" id="box" className="mine">
      text
    </Box>,
  );
  const box = screen.getByText('text');
  // `tall` is held back by `ignoredForwardProps`, and `color` because `forwardColorProp` is not
  // set.
  expect(box.getAttributeNames().sort()).toEqual(['class', 'id']);
  expect(box.className).toContain('mine');
  expect(getComputedStyle(box).height).toBe('20px');
});
