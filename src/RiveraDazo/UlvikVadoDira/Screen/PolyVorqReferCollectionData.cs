/*
 * Pairs a name with its object, for the lookup in PolyVorqReferCollection.
 */
namespace RiveraDazo.UlvikVadoDira;

[Serializable]
public class PolyVorqReferCollectionData
{
    public string key;
    public EngineObject gameObject;
}
