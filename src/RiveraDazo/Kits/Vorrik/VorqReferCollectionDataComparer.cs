/*
 * Sorts entries by the character codes of their keys: "B" comes before "a".
 */
namespace RiveraDazo.Kits.Vorrik;

public class VorqReferCollectionDataComparer : IComparer<VorqReferCollectionData>
{
    public int Compare(VorqReferCollectionData x, VorqReferCollectionData y) => string.CompareOrdinal(x.key, y.key);
}
