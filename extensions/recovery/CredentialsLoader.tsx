import { translate } from '../host-contract';

function Bar({ height, width }: { height: number; width: string }) {
  return <div style={{ height, width, marginBottom: 16, borderRadius: 8, backgroundColor: 'rgb(0 0 0 / 8%)' }} />;
}

/** Stands where the flow will be; also while the application's components are on their way, so it needs none. */
export function CredentialsLoader() {
  return (
    <div className="credentials-loader container" role="status" aria-label={translate('common.content-loading')}>
      <div className="row">
        <div className="step-sidebar-content col-12 col-md-3 p-4">
          <Bar height={18} width="70%" />
          <Bar height={18} width="70%" />
        </div>
        <div className="step-form-content col-12 col-md-9 p-4" style={{ backgroundColor: 'white' }}>
          <Bar height={36} width="75%" />
          <Bar height={18} width="50%" />
          <Bar height={18} width="50%" />
        </div>
      </div>
    </div>
  );
}
