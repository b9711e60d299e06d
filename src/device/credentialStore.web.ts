let password: string | null = null;

/** A browser offers no secure store, so the password is kept no longer than the page. */
export const credentialStore = {
  read: () => password,
  save(value: string) {
    password = value;
  },
  async forget() {
    password = null;
  },
};
