/* A native app's side of the sign-in, for the script engine Rhino: its texts, requests and settings are the engine's own objects. */
load(arguments[0]);
var bank = arguments[1];
var answers = JSON.parse(arguments[2]);
/**
 * Stays null until an answer sets one; from then on every request sends it back, so that all steps
 * belong to one session.
 */
var cookie = null;
var seen = [];

/** Answers one of the engine's own strings, as the app hands over what the bank has sent. */
function read(stream) {
  // \A matches nowhere but at the start of the input, so next() returns the whole stream as one
  // piece. An empty stream has no such piece and makes it throw.
  return new java.util.Scanner(stream, 'UTF-8').useDelimiter('\\A').next();
}

function request(method, path, body) {
  var connection = new java.net.URL(bank + '/veltorest' + path).openConnection();
  connection.setRequestMethod(method);
  connection.setRequestProperty('content-type', 'application/json');
  if (cookie) connection.setRequestProperty('cookie', cookie);
  if (body) {
    connection.setDoOutput(true);
    connection.getOutputStream().write(new java.lang.String(body).getBytes('UTF-8'));
  }
  // From 400 upwards getInputStream throws, and the text of the refusal is in the error stream.
  var isRefused = connection.getResponseCode() >= 400;
  var text = read(isRefused ? connection.getErrorStream() : connection.getInputStream());
  var setCookie = connection.getHeaderField('set-cookie');
  // Keeps the pair and drops its attributes: "a=1; Path=/" becomes "a=1".
  if (setCookie) cookie = String(setCookie).split(';')[0];
  if (isRefused) throw new Error(path + ': ' + text);
  return text;
}

var startup = JSON.parse(request('GET', '/v3/startup/ui'));

function setting(key) {
  var value = startup.settings[key];
  return value === undefined || value === null ? '' : String(value);
}

var context = androidMasterToJs({
  translate: function (key, parameters) {
    // The engine's own strings have the type "object" in a script, so one that gets in here
    // unconverted stops the run and names its key.
    Object.keys(parameters).forEach(function (name) {
      if (typeof parameters[name] !== 'string') throw new Error(key + ' got ' + typeof parameters[name]);
    });
    return new java.lang.String(startup.resources[key] || key);
  },
  stringCompanyAttribute: function (key) {
    return new java.lang.String(setting(key));
  },
  booleanCompanyAttribute: function (key) {
    return new java.lang.Boolean(setting(key) === 'true');
  },
  intCompanyAttribute: function (key) {
    // A setting that is missing reads as '', which parseInt turns into NaN and this into 0.
    return new java.lang.Integer(parseInt(setting(key), 10) || 0);
  },
  performOobRequest: function () {},
});

/** The text for an input, the first choice of a list. */
function enter(data) {
  // Undefined where no answer was given for the challenge; answer() then leaves that input out.
  if (!data.items) return answers[data.challengeName];
  return data.items.filter(function (choice) {
    return !choice.disabled;
  })[0].value;
}

function answer(screen) {
  var items = screen.items
    .filter(function (item) {
      return item && item.data.identifier && enter(item.data) !== undefined;
    })
    .map(function (item) {
      return { identifier: item.data.identifier, value: enter(item.data) };
    });
  // The screen goes back as it came, with its items cut down to identifier and value.
  screen.items = items;
  return APITransformer.convertResponse(new java.lang.String(JSON.stringify(screen)));
}

var screen = JSON.parse(APITransformer.convertChallenge(request('GET', '/v3/auth/challenge'), context));
// Ten steps at most, so that a challenge that keeps coming back ends the run with isAuthenticated
// unset instead of looping.
for (var step = 0; step < 10 && !screen.isAuthenticated; step += 1) {
  seen.push(screen.type);
  screen = JSON.parse(APITransformer.convertChallenge(request('POST', '/v3/auth/challenge', answer(screen)), context));
}
print(JSON.stringify({ seen: seen, isAuthenticated: screen.isAuthenticated }));
