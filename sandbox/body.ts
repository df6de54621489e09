/*
 * Collects a request's whole body in memory and turns it into a value according to its content
 * type. Form fields become an object, with files wrapped so that logging them as JSON shows their
 * size instead of their bytes.
 */
import type { IncomingMessage } from 'node:http';

/** A file of a form; written to JSON without its content. */
export class UploadedFile {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly content: Buffer,
  ) {}

  toJSON() {
    return { name: this.name, type: this.type, size: this.content.length };
  }
}

async function readForm(content: Buffer, type: string): Promise<Record<string, unknown>> {
  // Lets the platform's own Response parse the form; it needs the original header, which carries
  // the multipart boundary.
  const form = await new Response(new Uint8Array(content), { headers: { 'content-type': type } }).formData();
  const fields: Record<string, unknown> = {};
  // The set visits a repeated name once: "page=1&page=2" gives an array of two, a single "page=1"
  // the bare string.
  for (const name of new Set(form.keys())) {
    const values = await Promise.all(
      form
        .getAll(name)
        .map(async (value) =>
          typeof value === 'string'
            ? value
            : new UploadedFile(value.name, value.type, Buffer.from(await value.arrayBuffer())),
        ),
    );
    fields[name] = values.length > 1 ? values : values[0];
  }
  return fields;
}

/** The request's body: parsed JSON, the fields of a form, else its text; undefined when it is empty. */
export async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const content = Buffer.concat(chunks);
  // Must come before parsing, as JSON.parse throws on an empty text.
  if (!content.length) return undefined;
  const type = request.headers['content-type'] ?? '';
  if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type)) return readForm(content, type);
  const text = content.toString('utf8');
  // Malformed JSON throws here, and the caller has to deal with it.
  return type.includes('json') ? JSON.parse(text) : text;
}
