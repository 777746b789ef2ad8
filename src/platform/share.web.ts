export interface ShareOptions {
  mimeType: string;
  /** What iOS calls this type of file. */
  UTI?: string;
  dialogTitle?: string;
}

/** Opens the print dialog on a document, where it can be printed or saved as a PDF. */
export async function shareFile(address: string, _options: ShareOptions): Promise<void> {
  const frame = document.createElement('iframe');
  frame.style.cssText = 'position:fixed;width:210mm;height:297mm;left:-400vw;border:0';
  frame.src = address;
  await new Promise((resolve, reject) => {
    frame.onload = resolve;
    frame.onerror = reject;
    document.body.append(frame);
  });
  frame.contentWindow?.addEventListener('afterprint', () => setTimeout(() => frame.remove()));
  frame.contentWindow?.print();
}
