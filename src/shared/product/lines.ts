/** Breaks a text into lines, between words if possible. What doesn't fit is replaced by three dots. */
export function breakLines(text: string, fits: (line: string) => boolean, count: number): string[] {
  const lines = ['']
  const words = Array.from(new Intl.Segmenter(undefined, { granularity: 'word' }).segment(text.trim()))
  for (const { segment } of words) {
    const last = lines[lines.length - 1]!
    if (!last || fits((last + segment).trimEnd())) lines[lines.length - 1] = last + segment
    else if (lines.length < count) lines.push(segment.trimStart())
    else return [...lines.slice(0, -1).map(line => line.trimEnd()), withDots(last, fits)]
  }
  return lines.map(line => line.trimEnd())
}

function withDots(line: string, fits: (line: string) => boolean): string {
  const letters = [...line.trimEnd()]
  while (letters.length && !fits(`${letters.join('')}…`)) letters.pop()
  return `${letters.join('')}…`
}
