type Parameters = Record<string, unknown>;

const htmlEntities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

export const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, (character) => htmlEntities[character]!);

/**
 * Written as an entity a character keeps its look and loses its meaning. The
 * leading zeros tell these entities from those that a text holds itself.
 */
export const escapeMarkdown = (text: string): string =>
  text.replace(/[!-/:-@[-`{-~]/g, (character) => `&#000${character.charCodeAt(0)};`);

/** Between backticks an entity would be read as it is written; a longer fence keeps backticks of the text inside. */
export const unescapeCode = (markdown: string): string =>
  markdown.replace(/`([^`]+)`/g, (_span, code: string) => {
    const text = code.replace(/&#000(\d+);/g, (_entity, number) => String.fromCharCode(Number(number)));
    return text.includes('`') ? `\`\`\`\` ${text} \`\`\`\`` : `\`${text}\``;
  });

function escapeTexts(parameters: Parameters | undefined, escape: (text: string) => string): Parameters | undefined {
  return (
    parameters &&
    Object.fromEntries(
      Object.entries(parameters).map(([name, value]) => [
        name,
        // The default text is markup itself.
        typeof value === 'string' && name !== 'defaultValue' ? escape(value) : value,
      ]),
    )
  );
}

/** Parameters for a text that is drawn as HTML. */
export const htmlParameters = (parameters?: Parameters) => escapeTexts(parameters, escapeHtml);

/** Parameters for a text that is drawn as Markdown. */
export const markdownParameters = (parameters?: Parameters) => escapeTexts(parameters, escapeMarkdown);
