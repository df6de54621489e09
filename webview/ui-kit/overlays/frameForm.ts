interface FormQuestion {
  /** The fields whose names begin so. */
  prefix: string;
  /** A function of the framed page that has to agree first. */
  check?: string;
}

/**
 * Answers such a question inside the frame, whose page nobody outside can reach. The button that sends stands
 * outside too, so the Enter key would only load the page anew, without what was typed.
 */
export const frameFormScript = `
addEventListener('submit', function (event) { event.preventDefault(); });
addEventListener('message', function (event) {
  var question = event.source === parent && event.data && event.data.readForm;
  if (!question) return;
  var fields;
  try {
    if (!question.check || window[question.check]() === true) {
      fields = {};
      document.querySelectorAll('input, select, textarea').forEach(function (field) {
        var isLeftOut = /^(radio|checkbox)$/.test(field.type) && !field.checked;
        if (field.name.indexOf(question.prefix) === 0 && !isLeftOut) fields[field.name] = field.value;
      });
    }
  } finally {
    event.ports[0].postMessage(fields);
  }
});`;

const PATIENCE = 5000;

/** What was entered in the framed page, by the names of its fields; nothing when the page refuses or is silent. */
export function readFrameForm(
  frame: HTMLIFrameElement | null,
  question: FormQuestion,
): Promise<Record<string, string> | undefined> {
  return new Promise((resolve) => {
    // Only the page that got the other end can answer.
    const { port1, port2 } = new MessageChannel();
    const finish = (fields?: Record<string, string>) => {
      clearTimeout(timer);
      port1.close();
      resolve(fields);
    };
    const timer = setTimeout(finish, PATIENCE);
    port1.onmessage = ({ data }) => finish(data);
    frame?.contentWindow?.postMessage({ readForm: question }, '*', [port2]);
  });
}
