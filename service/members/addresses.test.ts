// @vitest-environment node
import { expect, test } from 'vitest'
import { startService } from '../client'
import { sampleCode } from './codes'

const messageType = 'MEMBER_ADD_OR_UPDATE_ADDRESS_EMAIL'

test("parcels find a member's only address, wherever it was saved", async () => {
  const { state, call, command } = startService()
  const [account] = state.accounts
  // Reads `account.addresses` anew at each call, because the test replaces the array in between.
  const book = () => account.addresses.map(({ contactName, defaultAddr }) => [contactName, defaultAddr])
  const save = async (contactName: string) => {
    const contactEmail = 'ada@example.com'
    // The code is put straight into the state, as the handler hands the form's code to `spendCode`
    // before it saves.
    state.codes.push({ target: contactEmail, scene: messageType, isProven: false })
    const form = { contactName, contactEmail, messageType, captchaCode: sampleCode }
    // The form always says 0, so Ada's 1 below can only come from the rule for a member's only
    // address.
    await call('member/addOrModify/address', { ...form, detail: '3 Cuba Street', defaultAddr: 0 })
  }

  account.addresses = []
  await save('Ada')
  await save('Ben')
  expect(book()).toEqual([
    ['Ada', 1],
    ['Ben', 0],
  ])

  await command('AddressDel', { id: Number(account.addresses[0].id) })
  expect(book(), 'the one that is left').toEqual([['Ben', 1]])

  // The same rule has to hold for an address saved by the legacy command.
  account.addresses = []
  await command('AddressAddSubmit', { Consignee: 'Cleo', Address: '18 Cuba Street', AreaIds: '' })
  expect(book()).toEqual([['Cleo', 1]])
})
