/** Several writes at once. It fails only when all have ended: whoever reads again then would miss those still on their way. */
export async function writeAll<const Writes extends readonly unknown[]>(
  writes: Writes,
): Promise<{ -readonly [Key in keyof Writes]: Awaited<Writes[Key]> }> {
  await Promise.allSettled(writes);
  return Promise.all(writes);
}
