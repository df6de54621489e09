/*
 * Serves a survey page whose buttons post fixed messages to the page that frames it; what is typed
 * into the text field goes nowhere.
 */
import { defineArea, Reply } from '../area';

/**
 * Button labels with the message each one posts. The messages are set between single quotes inside
 * an attribute, so they can't hold quotes themselves.
 */
const MESSAGES = { 'Leave a question out': 'Survey Validation Error', 'Finish the survey': 'Redirect-1' };

const buttons = Object.entries(MESSAGES)
  .map(([label, message]) => `<button onclick="parent.postMessage('${message}', '*')">${label}</button>`)
  .join(' ');

/** The service that asks customers how they like their bank. */
export default defineArea({
  routes: {
    'GET /survey': () =>
      new Reply(
        200,
        `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Survey</title><link rel="stylesheet" href="/outside.css"></head><body><main><h1>How do you like your bank?</h1>
<p><label>Tell us in your own words<br><textarea rows="5"></textarea></label></p>${buttons}</main></body></html>`,
        { 'content-type': 'text/html; charset=utf-8' },
      ),
  },
});
