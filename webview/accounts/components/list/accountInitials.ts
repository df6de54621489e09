/** At most two characters that stand for the account on its badge. */
export function accountInitials({ nickname, name }: { nickname?: string; name?: string }): string {
  const shownName = nickname || name || '';
  const text = shownName.replace(/[a-z]/i.test(shownName) ? /[^a-z -]/gi : /\D/g, '');
  const firstOf = (parts: string[]) => parts.map((part) => part.charAt(0)).join('');
  if (text.includes(' ')) return firstOf(text.split(' ').map((part) => part.replaceAll('-', ''))).slice(0, 2);
  return (text.includes('-') ? firstOf(text.split('-')) : text).slice(0, 2);
}
