import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { CaptchaManager } from './CaptchaManager';

beforeEach(() => {
  vi.useFakeTimers();
  velto.getCompanyAttribute = (() => undefined) as typeof velto.getCompanyAttribute;
  document.body.innerHTML = '';
  let drawn = 0;
  const render = (element: Element) => {
    element.append('widget');
    return ++drawn;
  };
  window.grecaptcha = { render, reset: vi.fn(), getResponse: (id) => `proof of ${String(id)}` };
});
afterEach(() => {
  vi.useRealTimers();
  delete window.grecaptcha;
});

it('waits for its place on the page, and says so when there is none after five seconds', () => {
  const captcha = new CaptchaManager();
  captcha.load('.place');
  vi.advanceTimersByTime(4900);
  document.body.innerHTML = '<div class="place"></div>';
  vi.advanceTimersByTime(100);
  expect(captcha.captchaContainerEl?.parentElement?.className).toBe('place');

  document.body.innerHTML = '';
  captcha.load('.place');
  expect(() => vi.advanceTimersByTime(5000)).toThrow('Could not find .place to render recaptcha');
});

it('draws anew in a new place, and never asks for the answer of a widget that is gone', () => {
  document.body.innerHTML = '<div class="place"></div>';
  const captcha = new CaptchaManager();
  captcha.load('.place');
  expect(captcha.requireResponse()).toBe(false);
  vi.runAllTimers();
  expect(captcha.requireResponse()).toBe(true);

  document.body.innerHTML = '<div class="place"></div>';
  expect(captcha.requireResponse()).toBe(false);
  captcha.load('.place');
  expect(captcha.getResponse()).toBeUndefined();
  vi.runAllTimers();
  expect(captcha.getResponse()).toBe('proof of 2');
});

it('draws a widget anew that its service fails to clear', () => {
  document.body.innerHTML = '<div class="place"></div>';
  const captcha = new CaptchaManager();
  captcha.load('.place');
  vi.runAllTimers();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  window.grecaptcha!.reset = () => {
    throw new Error('No such widget');
  };
  captcha.reset();
  expect(captcha.requireResponse()).toBe(false);
  vi.runAllTimers();
  expect(captcha.getResponse()).toBe('proof of 2');
  expect(warn).toHaveBeenCalledOnce();
});
