/*
 * Builds the list of countries once, when the module loads, and answers each request with that
 * same list. The two flags follow from the code: a blocked country has both off, US has only
 * international wires off, and the rest have both on.
 */
import { defineArea } from '../area';

const CODES =
  'AD AE AF AG AI AL AM AO AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS BT BW BY BZ CA CC CD CF CG CH CI ' +
  'CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE EG ER ES ET FI FJ FK FM FO FR GA GB GD GE GF GG GH GI GL GM GN GP ' +
  'GQ GR GT GU GW GY HK HN HR HT HU ID IE IL IM IN IQ IR IS IT JE JM JO JP KE KG KH KI KM KN KP KR KW KY KZ LA LB LC LI LK LR LS ' +
  'LT LU LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA NC NE NF NG NI NL NO NP NR NU NZ OM PA PE ' +
  'PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB SC SD SE SG SH SI SK SL SM SN SO SR SS ST SV SX SY SZ TC TD TG TH ' +
  'TJ TK TL TM TN TO TR TT TV TW TZ UA UG US UY UZ VA VC VE VG VI VN VU WF WS YE YT ZA ZM ZW';

/** Where this bank neither sends money nor lets cards be used. */
const BLOCKED = new Set(['CU', 'IR', 'KP', 'RU', 'SY']);

const names = new Intl.DisplayNames('en', { type: 'region' });

/**
 * Sorted by English name, not by code, so Switzerland (CH) comes after Sweden (SE).
 */
const countries = CODES.split(' ')
  .map((code) => ({
    name: names.of(code) ?? code,
    alphaTwoCode: code,
    internationalWireEnabled: code !== 'US' && !BLOCKED.has(code),
    cardControlsEnabled: !BLOCKED.has(code),
  }))
  .sort((a, b) => a.name.localeCompare(b.name));

export default defineArea({
  open: ['/v4/countries'],
  routes: { 'GET /v4/countries': () => ({ countries }) },
});
