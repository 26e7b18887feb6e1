namespace RiveraDazo.Kits.Vorrik;

/// <summary>A template and the name of its pool.</summary>
public class VorqPooledObject
{
    public GameObject go;
    public string prefabName;
}
