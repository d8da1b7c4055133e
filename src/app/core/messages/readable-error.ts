/** An error in words for the customer, "Título|Texto" or a text alone. What any other error says is technical. */
export class ReadableError extends Error {}
