namespace Ostrel.Battle;

/// <summary>Small pictures by name, for the numbers and words over actors.</summary>
[ScriptSlots]
public class BattleAssetIdentifyCollection : DataAsset
{
    [ScriptSlots, Serializable]
    public class IdentifyingInfo
    {
        public string name;
        public Sprite sprite;
    }

    public List<IdentifyingInfo> identifyingSet = new();

    /// <summary>Of two with one name it has the later one.</summary>
    [NotStored] public Dictionary<string, IdentifyingInfo> identifyingMap;

    public override void OnEnable()
    {
        identifyingMap = new();
        foreach (IdentifyingInfo info in identifyingSet) identifyingMap[info.name] = info;
    }

    public IdentifyingInfo GetAssetByName(string name) => identifyingMap.GetValueOrDefault(name);
}
