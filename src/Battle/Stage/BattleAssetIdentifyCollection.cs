namespace Ostrel.Battle;

/// <summary>Small pictures that stand with floating texts, by name. Of two with one name the last one counts.</summary>
[ScriptSlots]
public class BattleAssetIdentifyCollection : DataAsset
{
    [Serializable]
    public class IdentifyingInfo
    {
        public string name;
        public Sprite sprite;
    }

    public List<IdentifyingInfo> identifyingSet = new();
    [NotStored] public Dictionary<string, IdentifyingInfo> identifyingMap;

    public override void OnEnable()
    {
        identifyingMap = new();
        foreach (IdentifyingInfo entry in identifyingSet) identifyingMap[entry.name ?? ""] = entry;
    }

    public IdentifyingInfo GetAssetByName(string name) => identifyingMap.GetValueOrDefault(name);
}
