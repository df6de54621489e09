/*
 * Renders ExternalRedirectFrame in strict mode, first with a pending and then a ready redirect.
 * The browser's form submit and the event service are spied on, so each post and each spinner
 * event can be counted.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { StrictMode } from 'react';
import { expect, it, vi } from 'vitest';
import { eventService } from '@/core/events';
import { ExternalRedirectFrame } from './ExternalRedirectFrame';

/**
 * A field called "submit" hides the form's own submit method, and the quote in its value must
 * arrive unchanged.
 */
const form = { url: 'https://partner.example/sso', method: 'post', fields: { submit: 'a"b' } };

// Frames open here with an empty page, as they do in a browser.
Object.assign((window as any).happyDOM.settings, { enableIframePageLoading: true });

it('posts the form once into its frame, and only when the server is ready', async () => {
  const posted: unknown[] = [];
  vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (this: HTMLFormElement) {
    posted.push([this.getAttribute('action'), this.getAttribute('target'), Object.fromEntries(new FormData(this))]);
  });
  const spinner = vi.spyOn(eventService, 'dispatchEvent');
  const draw = (status: string) => (
    <StrictMode>
      <ExternalRedirectFrame title="Partner" redirect={{ status, redirect: form }} />
    </StrictMode>
  );
  const { rerender } = render(draw('pending'));
  // Posting waits for a zero timer, so one turn has to pass before an empty list proves anything.
  await new Promise((resolve) => setTimeout(resolve));
  expect(posted).toEqual([]);

  rerender(draw('ready'));
  const frame = screen.getByTitle('Partner');
  await vi.waitFor(() => expect(posted).toEqual([[form.url, frame.getAttribute('name'), form.fields]]));
  // The status is still "ready", so the effect doesn't run again; the load then stops the spinner.
  rerender(draw('ready'));
  fireEvent.load(frame);
  expect(spinner.mock.calls).toEqual([['startSpinner'], ['stopSpinner']]);
  expect(posted).toHaveLength(1);
});
