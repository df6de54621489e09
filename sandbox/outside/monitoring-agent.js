// The monitoring service: like the real kind it takes note of the address.
window.monitoredAddress = location.href;
