const ScreenChangeTaxonomyReq: readonly string[] = ['PexoContainer'];
const PEXOAPPS: readonly string[] = ['pexoQuizzer'];

/** Routes and web apps whose leaving is reported. */
export const PageChangeTaxScreenEnum = { ScreenChangeTaxonomyReq, PEXOAPPS };
