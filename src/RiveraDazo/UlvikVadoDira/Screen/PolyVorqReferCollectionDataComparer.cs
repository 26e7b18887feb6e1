/*
 * Orders named entries by the ordinal value of their keys, whatever the culture.
 */
namespace RiveraDazo.UlvikVadoDira;

public class PolyVorqReferCollectionDataComparer : IComparer<PolyVorqReferCollectionData>
{
    public int Compare(PolyVorqReferCollectionData x, PolyVorqReferCollectionData y) => string.CompareOrdinal(x.key, y.key);
}
