/** iPhones show that a button is pressed only where something listens for touches. */
document.addEventListener('touchstart', () => {}, { passive: true })
