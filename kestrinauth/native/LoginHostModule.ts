type Callback = (...values: unknown[]) => void;

export interface LoginHostModule {
  /** Whether the documents folder holds a picture that the host has cached. */
  isFileExist(fileName: string): Promise<boolean>;
  communicate(key: string, payload: string, onSuccess: Callback, onError: Callback): void;
}
