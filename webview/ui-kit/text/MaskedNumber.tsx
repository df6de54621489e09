/** An account number whose beginning is hidden. One of its stars is read out, not all twelve. */
export function MaskedNumber({ number }: { number: string }) {
  const [unread = ''] = /^\*+(?=\*)/.exec(number) ?? [];
  return (
    <>
      {unread && <span aria-hidden="true">{unread}</span>}
      {number.slice(unread.length)}
    </>
  );
}
