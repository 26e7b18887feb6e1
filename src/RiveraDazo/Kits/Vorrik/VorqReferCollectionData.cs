namespace RiveraDazo.Kits.Vorrik;

/// <summary>An object and the name under which it is found.</summary>
[Serializable]
public class VorqReferCollectionData
{
    public string key = "";
    public EngineObject gameObject;
}
