using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A level whose placed objects can be put away as records and made again from them.</summary>
public class VorqLevel : VorqMono
{
    public string levelPrefix = "";

    /// <summary>1 for the first one.</summary>
    public int levelIndex;

    /// <summary>The objects are records now.</summary>
    public bool isDataing;
    public bool isCopied;
    public List<VorqLevelObjectData> LevelObjects = new();
    public List<VorqLevelGroup> groups = new();

    /// <summary>By the names of their templates.</summary>
    [NotStored] public Dictionary<string, List<VorqLevelObject>> allLevelObject = new();
    public BoundEvent onToData = new(), onFromData = new();

    public virtual void ScanLevelObjectsRuntime() =>
        allLevelObject = GetComponentsInChildren<VorqLevelObject>(true).GroupBy(one => one.refer.name).ToDictionary(same => same.Key, same => same.ToList());

    public virtual void ToData()
    {
        if (isDataing) FromData();
        onToData.Invoke();
        LevelObjects = new();
        groups = [.. GetComponentsInChildren<VorqLevelGroup>(true)];
        foreach (VorqLevelObject one in GetComponentsInChildren<VorqLevelObject>(true))
        {
            // One that stood below another went with it.
            if (one == null) continue;
            LevelObjects.Add(one.ToData());
            DestroyNow(one.gameObject);
        }
        isDataing = true;
    }

    public virtual void FromData()
    {
        if (!isDataing || LevelObjects is null) return;
        onFromData.Invoke();
        groups = [.. GetComponentsInChildren<VorqLevelGroup>(true)];
        foreach (VorqLevelObjectData record in LevelObjects)
        {
            if (record.refer.Refer is GameObject template && template != null && template.TryGetComponent(out VorqLevelObject _))
                Copy(template).GetComponent<VorqLevelObject>().FromData(this, record);
            else Log.Error("no such go : " + record.refer.name);
        }
        isDataing = false;
    }
}
