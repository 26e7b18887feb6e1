using System.Collections.Generic;

namespace RiveraDazo.Kits.Vorrik.Refer;

/// <summary>A list of assets.</summary>
public class VorqReferSo : DataAsset
{
    public List<EngineObject> list = new();

    // Kept for the tools that call it.
    public void Add(GameObject sceneObject) { }
}
