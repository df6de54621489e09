// The monitoring service: it only says that it was here.
window.isMonitored = true;
