/**
 * What differs between deployments. These values speak to the simulated backend; a real deployment
 * keeps its own in `deployment.local.ts`, which never enters the repository (see README.md).
 */
export const deployment = {
  /** Only "prod" asks the backend whether the version is still supported. */
  env: 'prod',
  /** Ends in "/api/": some paths that keep the session are known with "api/" in front. */
  EndPoint: '/api/',
  android: { APIKEY: '123456', KEY: 'ff-dev-key' },
  ios: { APIKEY: '123456', KEY: 'ff-dev-key' },
  KUSHKI: { ENDPOINT_KUSHKI: '/outside/gateway/', MERCHANT: '1000000000000000000000000000001' },
  /**
   * The check that a person is there: the address of its program, then those from which that loads more.
   * One that ends in "/" stands for all below it.
   */
  recaptcha: { siteKey: 'sandbox', scripts: ['/outside/bot-check.js'] },
  firebaseAppIds: { android: '', ios: '' },
  /** The service that makes short links, and its key. */
  link_shortener: '/outside/enlaces',
  firebase_deep_link: '',
  /** Without credentials the device keeps its token and registers nowhere. */
  push: {
    region: 'us-east-1',
    AWS: { accessKeyId: '', secretAccessKey: '' },
    android: '',
    ios: '',
    subscribe: { Protocol: 'Application', TopicArn: '' },
  },
  /** Pages of the company, opened in the in-app browser. */
  pages: {
    help: '/outside/ayuda',
    /** Of the debit card: its terms, a document, what it costs, and how to use it safely. */
    cardTerms: '/outside/reglamento-tarjeta',
    tariffs: '/outside/tarifas',
    education: '/outside/educacion-financiera',
    /** Where members of a community order. */
    marketplace: '/outside/mercado',
    policy: '/outside/politica-de-datos',
    referrals: '/outside/referidos',
    terms: '/outside/terminos',
    web: '/outside/sitio',
  },
  /** Who gives the loans: the public page, how a customer writes to them, and the terms of who guarantees a loan. */
  lender: {
    host: 'zudu.example',
    site: '/outside/prestamista',
    email: 'servicio@zudu.example',
    /** A new message to their support in a web mail. */
    compose: '/outside/correo?para=soporte@zudu.example',
    guaranteeTerms: '',
  },
  cryptoPartner: { nit: '900.000.000-0', policy: '/outside/politica-de-datos' },
  remittancePartner: { nit: '900.000.000-0' },
  /** Tells a phone its public address: `{ ip }`. */
  publicIp: '/outside/ip',
  /** The service that draws the map: where it is, whose style it takes, and the public key to it. */
  map: { address: '/outside/mapa/', owner: 'tavlo', style: 'ciudad', token: '' },
  /** Tells the public holidays of a year, below "api/v3/PublicHolidays/". */
  holidays: '/outside/festivos/',
  supportEmail: 'soporte@tavlo.example',
  IOS_APP_ID: 'id0000000000',
};
