/** Texts and theme may be what is missing, so this needs neither. The native app has no reload of its own. */
export function StartFailure() {
  return (
    <div role="alert" style={{ padding: '2rem 1rem', textAlign: 'center', fontFamily: 'sans-serif' }}>
      <h1>Error during app initialization.</h1>
      <button type="button" style={{ minHeight: 44, padding: '0 1.5rem' }} onClick={() => window.location.reload()}>
        Try again
      </button>
    </div>
  );
}
