using RiveraDazo.Kits.Vorrik.Refer;

namespace RiveraDazo.ZadeDud;

/// <summary>The templates of one game.</summary>
[Serializable]
public class ZadeDudMiniPrefabList
{
    public List<VorqReferObject> list = new();
}
