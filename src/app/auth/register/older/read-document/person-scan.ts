import { type Agreement, DocumentScanner, type ScannedDocument } from '@core/native/document-scanner';

/** The customer has left the scanner, or it could not read what it saw. */
export class Unread {
  constructor(readonly isCanceled: boolean) {}
}

function completed<Scan extends { canceled: boolean; completed: boolean }>({ scan }: { scan: Scan }): Scan {
  if (scan.canceled || !scan.completed) throw new Unread(scan.canceled);
  return scan;
}

/** The side with the data. Fails with `Unread`, or with whatever ails the scanner. */
export const scanBack = async (): Promise<ScannedDocument> =>
  completed(await DocumentScanner.scanDocument({ type: 'reverse' })).data;

/** Scans what is missing, the face only for a risk above 6; whether the identity provider approves the person. */
export async function isApproved(reverse: ScannedDocument, riskLevel: number): Promise<boolean> {
  const { documentType, idNumber } = reverse;
  const agreement: Agreement = riskLevel > 6 ? 'biometric' : 'document';
  const { data: anverse } = completed(await DocumentScanner.scanDocument({ type: 'anverse' }));
  const face = agreement === 'biometric' && completed(await DocumentScanner.scanFace()).face;

  const { validation } = await DocumentScanner.requestValidation({ documentType, idNumber, agreement });
  const { guidCiudadano: guidCiu, procesoConvenioGuid: guidProcesoConvenio, estadoProceso } = validation;
  const process = { guidCiu, guidProcesoConvenio, agreement };
  await DocumentScanner.saveDocumentSides({ ...process, anverse, reverse });
  if (face && estadoProceso === 1) await DocumentScanner.saveBiometric({ ...process, image: face.image });
  if (face && estadoProceso === 2) await DocumentScanner.validateBiometric({ ...process, image: face.image });
  const { validationData } = await DocumentScanner.consultValidation({ guidProcesoConvenio, agreement });
  return !!validationData.aprobado;
}
