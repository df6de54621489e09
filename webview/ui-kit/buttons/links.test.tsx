/*
 * Checks where the links and buttons of this folder lead, and what a click does. The link cases
 * read the rendered attributes; the click cases replace history.push with a spy, so that nothing
 * navigates and the arguments can be read. The last case follows a refused download up to its
 * alert.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { history } from '@/core/router';
import { DownloadButton } from './DownloadButton';
import { Link } from './Link';
import { LinkButton } from './LinkButton';

// An inside path becomes a hash address without a target. The other two count as absolute and go
// through ExternalLink: http is raised to https, while the unknown scheme loses its href but keeps
// the new window.
it.each([
  ['/accounts/overview', '#accounts/overview', null],
  ['http://partner.example/a', 'https://partner.example/a', '_blank'],
  ['httpx:alert(1)', null, '_blank'],
])('leads from %s to %s', (to, href, target) => {
  render(<Link to={to}>Go</Link>);
  const link = screen.getByText('Go');
  expect([link.getAttribute('href'), link.getAttribute('target')]).toEqual([href, target]);
  expect(Boolean(link.getAttribute('aria-describedby'))).toBe(target === '_blank');
});

it('goes inside the application, and leaves new tabs to the browser', () => {
  const push = vi.spyOn(history, 'push').mockImplementation(() => {});
  render(<Link to="/messages">Messages</Link>);
  // With Ctrl held, Link returns before preventDefault, so history stays untouched.
  fireEvent.click(screen.getByText('Messages'), { ctrlKey: true });
  expect(push).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Messages'));
  expect(push).toHaveBeenCalledWith('/messages');
});

// The second button has the same address and no handler, which shows that it was preventDefault
// that held the first one back.
it('does not navigate when the click handler prevents it', () => {
  const push = vi.spyOn(history, 'push').mockImplementation(() => {});
  render(
    <>
      <LinkButton to="/a" onClick={(event) => event.preventDefault()}>
        Hold
      </LinkButton>
      <LinkButton to="/a" stateProps={{ from: 'b' }}>
        Go
      </LinkButton>
    </>,
  );
  fireEvent.click(screen.getByText('Hold'));
  expect(push).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Go'));
  expect(push).toHaveBeenCalledWith('/a', { from: 'b' });
});

it('says why a phone does not open a document', () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('iPhone Mobile');
  // There are no children here, so the name comes from aria-label.
  render(<DownloadButton url="/statements/1" extension="csv" aria-label="Download" />);
  fireEvent.click(screen.getByRole('button', { name: 'Download' }));
  expect(screen.getByRole('alert').textContent).toBe(
    'Invalid file extension: csv. Supported mobile file extensions are: pdf',
  );
});
