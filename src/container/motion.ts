/**
 * The phone is set to show less motion. Then nothing moves by itself, and pages jump instead of scrolling smoothly.
 */
export const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches

/** How a tap scrolls a page. */
export const glide: ScrollBehavior = isStill ? 'auto' : 'smooth'
