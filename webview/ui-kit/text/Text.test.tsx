/*
 * Renders `Text` on both sides of the mobile width and looks up the CSS rule generated for it, to
 * see that size, palette colour and spacing reach the style sheet.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { createTheme, ThemeContext } from '@/core/theme';
import { Text } from './Text';

const theme = createTheme({ typography: { subtext: { fontSize: 16, mobileFontSize: '13px' } } });

// 767 is the last mobile width and takes `mobileFontSize` as written; at 768 the number 16 becomes
// 1rem.
it.each([
  [767, '13px'],
  [768, '1rem'],
])('at a width of %i pixels small text has the size %s', (width, expected) => {
  (window as any).happyDOM.setViewport({ width });
  render(
    <ThemeContext value={theme}>
      <Text size="sm" as="label" tag="div" color="error.main" mt={2}>
        Balance
      </Text>
    </ThemeContext>,
  );
  const text = screen.getByText('Balance');
  expect(text.tagName).toBe('LABEL');
  const rules = [...document.querySelectorAll('style')].map((style) => style.textContent).join('');
  // The generated class comes last in `className`, as no class is passed in, and it leads to the
  // one rule to check.
  const rule = rules.split('}').find((candidate) => candidate.includes(text.className.split(' ').at(-1) ?? '?'));
  expect(rule).toContain(`font-size:${expected}`);
  expect(rule).toContain(`color:${theme.palette.error.main}`);
  expect(rule).toContain('margin-top:0.5rem');
});
