type PlantNotesProps = {
  /** The garden record of the plant. */
  plantGardenId?: string;
  /** A picked photo makes the composer taller. */
  onAttachmentAdded: () => void;
};

/** The page of notes that the user keeps on a garden plant. */
export function PlantNotes(_props: PlantNotesProps) {
  return null;
}
