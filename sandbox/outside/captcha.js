/**
 * Stands in for the service that tells people from robots. Like the real kind it is there in two steps: before it can
 * draw, and for a widget that it has not drawn, `getResponse` throws. Each answer is good for one use.
 */
(() => {
  const widgets = [];

  const widgetOf = (id) => {
    const widget = widgets[id];
    if (!widget) throw new Error(`No such widget: ${id}`);
    return widget;
  };

  function render(element, { sitekey } = {}) {
    if (!sitekey) throw new Error('Missing required parameter: sitekey');
    if (element.hasChildNodes()) throw new Error('A widget has already been drawn in this element');
    const label = document.createElement('label');
    Object.assign(label.style, {
      display: 'flex',
      alignItems: 'center',
      gap: '12px',
      width: '302px',
      maxWidth: '100%',
      height: '76px',
      padding: '0 16px',
      border: '1px solid #c8ccd0',
      borderRadius: '4px',
      background: '#f9f9f9',
      color: '#222',
      font: '16px sans-serif',
      cursor: 'pointer',
    });
    const box = document.createElement('input');
    box.type = 'checkbox';
    Object.assign(box.style, { width: '24px', height: '24px' });
    label.append(box, 'I’m not a robot');
    element.append(label);
    const widget = { box, answer: '' };
    box.addEventListener('change', () => {
      widget.answer = box.checked ? `proof-${crypto.randomUUID()}` : '';
    });
    return widgets.push(widget) - 1;
  }

  window.grecaptcha = {
    getResponse() {
      throw new Error('The service is not ready yet');
    },
  };

  const { searchParams } = new URL(document.currentScript.src);
  setTimeout(() => {
    window.grecaptcha = {
      render,
      getResponse: (id) => widgetOf(id).answer,
      reset(id) {
        Object.assign(widgetOf(id), { answer: '' }).box.checked = false;
      },
    };
    window[searchParams.get('onload')]?.();
  }, 50);
})();
