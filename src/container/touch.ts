/** iPhones show a pressed button only if something listens for touches. */
document.addEventListener('touchstart', () => {}, { passive: true })
