import { HttpClient } from '@/request/httpClient'
import { call } from './wrapper'

/** Uploads a file and answers its address. */
export const azureApi = (
  file: File,
  fields: Record<string, string> = {},
  onProgress?: (percent: number) => void,
) =>
  call<{ location: string }>(
    path => HttpClient.uploadFileAsync(path, file, fields, onProgress),
    '/app/resource/azure',
  )
