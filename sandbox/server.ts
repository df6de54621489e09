import { startBank } from './bank';
import { customers } from './customers';

const port = Number(process.env.PORT ?? 4300);
const { url, outsideUrl } = await startBank(port).catch((failure: NodeJS.ErrnoException) => {
  if (failure.code !== 'EADDRINUSE') throw failure;
  console.error(`Port ${port} or ${port + 1} is taken. Choose others: PORT=4400 npm start`);
  process.exit(1);
});

// The address stands alone on its line, so that scripts can wait for it.
console.log(`
${url}

  Customers        ${customers.map(({ userName }) => userName).join(', ')} (password: demo)
  The native app   ${url}/native/phone
  Other sites      ${outsideUrl}
`);
