/**
 * The keyboard's own button, "Go" or "Enter", presses the button that sends the form. Browsers do so by themselves, but
 * the kit's fields keep them from it.
 */
document.addEventListener('keypress', ({ key, target, defaultPrevented }) => {
  if (key !== 'Enter' || !defaultPrevented || !(target instanceof HTMLInputElement)) return
  const buttons = [...(target.form?.elements ?? [])].filter(control => control instanceof HTMLButtonElement)
  buttons.find(({ type }) => type === 'submit')?.click()
})
