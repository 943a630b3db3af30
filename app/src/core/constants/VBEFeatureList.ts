/** What the experiment request at start asks for. */
export const VBEFeatureList = { list: ['BAF_Invite_code', 'paj3_vpx'] };
