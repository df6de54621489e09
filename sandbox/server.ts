import { startBank } from './bank';
import { customers } from './customers';

const { url, outsideUrl } = await startBank(Number(process.env.PORT ?? 4300));

// The address stands alone on its line, so that scripts can wait for it.
console.log(`
${url}

  Customers        ${customers.map(({ userName }) => userName).join(', ')} (password: demo)
  The native app   ${url}/native/phone
  Other sites      ${outsideUrl}
`);
