/** As it is with every request for a file, the reason of a refusal comes as one too. */
async function readRefusal(error: any): Promise<void> {
  const { response } = error ?? {};
  if (!(response?.data instanceof Blob)) return;
  const text = await response.data.text();
  try {
    response.data = JSON.parse(text);
  } catch {
    response.data = undefined;
  }
}

/** Asks for a file. A refusal then holds the bank's reason, as any other does. */
export async function readFile<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    await readRefusal(error);
    throw error;
  }
}
