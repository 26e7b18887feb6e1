namespace RiveraDazo.Kits.Vorrik.Refer;

/// <summary>A list of assets. As templates for pools they go by their own names.</summary>
public class VorqReferSo : DataAsset, IPoolTemplates
{
    public List<EngineObject> list = new();

    public IEnumerable<(string name, GameObject template)> templates => list.OfType<GameObject>().Select(t => (t.name, t));

    // Kept for the tools that call it.
    public void Add(GameObject sceneObject) { }
}
