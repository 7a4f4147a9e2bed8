/** What one yen is in each currency. */
const rates = {
  JPY: 1,
  EUR: 0.0059,
  USD: 0.0067,
  AUD: 0.0101,
  NZD: 0.0112,
  CAD: 0.0092,
  CNY: 0.0482,
  GBP: 0.0051,
  SGD: 0.0088,
  MYR: 0.0298,
  THB: 0.222,
  HKD: 0.0523,
  TWD: 0.2058,
  IDR: 110.4,
  PHP: 0.388,
  VND: 175.6,
  TRY: 0.274,
  AED: 0.0246,
  MXN: 0.126,
  CHF: 0.0055,
  SEK: 0.0647,
  NOK: 0.0682,
  DKK: 0.0441,
  PLN: 0.0252,
  CZK: 0.1468,
  HUF: 2.34,
  BRL: 0.0374,
}

type Currency = keyof typeof rates

/** The areas that don't pay in euros, by their ids. */
const currencies: Record<number, Currency> = {
  2: 'JPY',
  3: 'USD',
  5: 'AUD',
  6: 'NZD',
  7: 'CAD',
  9: 'CNY',
  4260: 'GBP',
  4269: 'TRY',
  4277: 'AED',
  4278: 'SGD',
  4279: 'MYR',
  4280: 'THB',
  4294: 'USD',
  4295: 'IDR',
  4296: 'USD',
  4297: 'PHP',
  4311: 'HKD',
  4313: 'HKD',
  4314: 'TWD',
  4316: 'MXN',
  4317: 'SEK',
  4328: 'DKK',
  4332: 'PLN',
  4333: 'CZK',
  4334: 'HUF',
  4345: 'USD',
  4346: 'USD',
  4347: 'NOK',
  4348: 'USD',
  4349: 'CHF',
  4352: 'USD',
  4353: 'USD',
  4354: 'BRL',
  4355: 'USD',
  4356: 'USD',
  4357: 'VND',
  4358: 'USD',
  4359: 'USD',
  4360: 'SGD',
}

/** How the members of an area see amounts. */
export function moneyOf(area: number) {
  const currency = currencies[area] ?? 'EUR'
  const rate = rates[currency]
  const amount = (yen: number) => (yen * rate).toFixed(rate < 1 ? 2 : 0)
  return { currency, rate, amount, show: (yen: number) => `${currency} ${amount(yen)}` }
}

/** A sum as sentences and pictures write it. */
export const inWords = (yen = 0) => yen.toLocaleString('en')
