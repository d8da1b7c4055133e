import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export type Agreement = 'biometric' | 'document';

export interface ScannedDocument {
  documentType: 'CC' | 'TI';
  idNumber: string;
  birthDate: string;
  /** Without a time. */
  expeditionDate: string;
  gender: string;
  rh: string;
}

interface Scan {
  canceled: boolean;
  completed: boolean;
}

interface Process {
  guidCiu: string;
  guidProcesoConvenio: string;
  agreement: Agreement;
}

/** Reads identity cards and faces, and has the identity provider approve the person. */
export interface DocumentScannerPlugin {
  scanDocument(options: { type: 'reverse' | 'anverse' }): Promise<{ scan: Scan & { data: ScannedDocument } }>;
  scanFace(): Promise<{ scan: Scan & { face: { image: string } } }>;
  requestValidation(person: {
    documentType: string;
    idNumber: string;
    agreement: Agreement;
  }): Promise<{ validation: { guidCiudadano: string; procesoConvenioGuid: string; estadoProceso: number } }>;
  saveDocumentSides(sides: Process & { anverse: ScannedDocument; reverse: ScannedDocument }): Promise<void>;
  saveBiometric(face: Process & { image: string }): Promise<void>;
  validateBiometric(face: Process & { image: string }): Promise<void>;
  consultValidation(options: {
    guidProcesoConvenio: string;
    agreement: Agreement;
  }): Promise<{ validationData: { aprobado?: boolean } }>;
}

export const DocumentScanner = port('documentScanner', registerPlugin<DocumentScannerPlugin>('Reconoser'));
