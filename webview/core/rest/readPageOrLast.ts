/** A page of a list goes with the last thing on it: then the one before takes its place. */
export async function readPageOrLast<Answer extends { page: { totalPages: number } }>(
  read: (page: number) => Promise<Answer>,
  page: number,
): Promise<Answer> {
  const answer = await read(page);
  const last = Math.max(answer.page.totalPages - 1, 0);
  return page > last ? read(last) : answer;
}
