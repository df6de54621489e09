import { Fragment, type ReactNode } from 'react';

/**
 * “Bills & Utilities/Internet” may go on in the next line after its slash; browsers would break inside a word.
 * Not for what stays in one line: a `wbr` breaks that, too.
 */
export const breakAfterSlashes = (text: string): ReactNode =>
  text.split('/').map((part, index) => (
    <Fragment key={index}>
      {index > 0 && (
        <>
          /<wbr />
        </>
      )}
      {part}
    </Fragment>
  ));
