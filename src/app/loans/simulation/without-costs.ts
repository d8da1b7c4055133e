import { environment } from '@environment';

const { lender } = environment;
const site = `[${lender.host}](${lender.site})`;
const email = `[${lender.email}](${lender.compose})`;

/** The lender takes both costs only from who applies here; whoever does without one applies on paper. */
export const WITHOUT = {
  platform: `Estos costos son asociados al uso de la plataforma digital. Puedes decidir no usar la plataforma y hacer el trámite físico para lo cual deberás realizar la solicitud al correo electrónico ${email} y seguir el instructivo que se encuentra en el siguiente enlace ${site}.`,
  warranty: `Si deseas continuar sin la garantía del FGA puedes traer una con la que te sientas cómodo. Encontraras las instrucciones del procedimiento tradicional en el siguiente enlace ${site}, una vez cuentes con la documentación requerida envía tu solicitud a ${email}.`,
};
