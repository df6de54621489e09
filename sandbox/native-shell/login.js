const parameters = new URLSearchParams(location.search);
const form = document.getElementById('sign-in');
const message = document.getElementById('message');
const { userName, password } = form.elements;

function show(text) {
  message.textContent = text;
  message.hidden = !text;
}

show(parameters.get('errorMessage') ?? '');
userName.value = parameters.get('username') ?? '';
(userName.value ? password : userName).focus();

async function signIn() {
  const button = form.querySelector('button');
  button.disabled = true;
  show('');
  try {
    const response = await fetch('/native/sign-in', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ userName: userName.value, password: password.value }),
    });
    if (response.ok) location.assign('/native/');
    else show((await response.json()).message);
  } catch {
    show('The bank can’t be reached. Please try again.');
  } finally {
    button.disabled = false;
  }
}

form.addEventListener('submit', (event) => {
  event.preventDefault();
  void signIn();
});
