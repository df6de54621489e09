/*
 * Gives the bank's partner links somewhere to arrive. Each route pairs a path with a fixed page
 * made of a title and one sentence, so a test can tell by the heading which link was followed.
 * Nothing is read from the request and no state is kept: the POST routes ignore the form they are
 * sent. A new partner needs only another line in the table.
 */
import { defineArea, Reply, type Handler } from '../area';

/**
 * Called once per route while the table is built; the handler it returns makes a new `Reply` for
 * each request.
 */
const site =
  (title: string, welcome: string): Handler =>
  () =>
    new Reply(
      200,
      `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><link rel="stylesheet" href="/outside.css"></head><body><main><h1>${title}</h1><p>${welcome}</p></main></body></html>`,
      { 'content-type': 'text/html; charset=utf-8' },
    );

/** Where the accounts' own pages lead to. */
export default defineArea({
  routes: {
    'GET /checks': site('Fairweather Check Printing', 'Choose a design for your new checks.'),
    'GET /brokerage': site('Summit Brokerage', 'Your portfolio is a moment away.'),
    'GET /credit-card': site('Tidewater Card Services', 'Statements, rewards and card settings.'),
    'GET /health-savings': site('Evergreen Health Savings', 'Your health savings account.'),
    'GET /documents-help': site('Quorvan: questions about documents', 'Statements stay available for seven years.'),
    'POST /pay-people': site('Pay people', 'Who would you like to pay?'),
    'POST /bank-transfers': site('Transfers between banks', 'Choose the account at your other bank.'),
    'GET /appointments': site('Quorvan: appointments', 'Choose a day and a branch.'),
    'GET /credit-score': site('Your credit score: 742', 'Very good. It rose by 6 points since last month.'),
    'GET /insights': site('Your week', 'What you spent, day by day.'),
    'GET /money-map': site('Where your money is', 'Drag the map to see accounts, budgets and debts side by side.'),
    'GET /pulse': site('Your pulse', 'Nothing unusual in the last seven days.'),
    'GET /open-account': site('Quorvan: open an account', 'Which account would you like to open?'),
  },
});
