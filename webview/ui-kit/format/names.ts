interface Names {
  firstName?: string;
  middleName?: string;
  lastName?: string;
}

export const formatFullName = ({ firstName, middleName, lastName }: Names = {}): string =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');
