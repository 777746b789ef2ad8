export { appendFile, type FilePart, fileExtension } from '../files';
