/** Stands in for the vendor's kit of insights: lists them, and tells the page when one is pressed. */
(() => {
  // Callbacks of unanswered requests by request number; each is removed once called, so a repeated
  // answer does nothing.
  const waiting = new Map();
  let requests = 0;

  const draw = ({ el, insightId }, { insights = [] } = {}, delegate) => {
    const place = document.querySelector(el);
    const chosen = insights.filter((insight) => !insightId || insight.insightId === insightId);
    // Replaces what an earlier draw left there; if the element is missing, nothing is built.
    place?.replaceChildren(
      ...chosen.map((insight) => {
        const entry = document.createElement('p');
        const button = document.createElement('button');
        button.type = 'button';
        button.className = 'velto-link-style';
        Object.assign(button.style, { minHeight: '2.75rem', padding: 0, border: 0, background: 'none', font: 'inherit' });
        button.textContent = insight.title;
        button.addEventListener('click', () =>
          delegate.widgetEvent({}, { eventType: 'teaserClick', insightId: insight.insightId }),
        );
        // A string passed to append becomes a text node, so markup in the insight's text shows as
        // plain characters.
        entry.append(button, document.createElement('br'), insight.text);
        return entry;
      }),
    );
  };

  window.Personetics = { projectConfiguration: { config: { localBaseUrl: '' } } };
  window.personetics = {
    startWidget(config) {
      const delegate = new window.EventDelegate();
      // A payload supplied by the page is drawn at once, without a request.
      if (config.payload) {
        draw(config, config.payload, delegate);
        return;
      }
      requests += 1;
      // Stored before the request goes out, so an answer that arrives during the call still finds
      // its callback.
      waiting.set(requests, (answer) => draw(config, answer, delegate));
      const body = { type: 'getInsights', protocolVersion: '2.6', ctxId: config.ctxId, lang: config.lang, deviceType: config.deviceType };
      delegate.sendRequestToPServer({ 'content-type': 'application/json' }, body, requests);
    },
    handlePServerResponse(answer, id) {
      waiting.get(id)?.(answer);
      waiting.delete(id);
    },
  };
})();
