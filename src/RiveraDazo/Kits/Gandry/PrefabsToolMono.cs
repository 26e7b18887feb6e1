namespace RiveraDazo.Kits.Gandry;

/// <summary>Lists templates that travel together.</summary>
public class PrefabsToolMono : Component
{
    public List<GameObject> prefabs = new();
}
