namespace Ostrel.Battle;

/// <summary>The levels of one buff on an actor.</summary>
[ScriptSlots]
public class BuffFxStack
{
    public delegate void RemoveFunction(BuffFxData data);

    public int buffId;

    /// <summary>The first is level 1; levels that the actor does not have are null.</summary>
    public List<BuffFxData> dataList = new();

    public void AddBuff(int level, GameObject prefab)
    {
        if (level < 1) return;
        while (dataList.Count < level) dataList.Add(null);
        if (dataList[level - 1] is { } present) present.count++;
        else dataList[level - 1] = CreateBuffExData(level, prefab);
    }

    public BuffFxData CreateBuffExData(int level, GameObject prefab)
    {
        ParticleBuff settings = null;
        if (prefab != null)
        {
            settings = prefab.GetComponent<ParticleBuff>();
            if (settings == null) settings = prefab.AddComponent<ParticleBuff>();
        }
        return new BuffFxData { buffId = buffId, buffLevel = level, count = 1, prefab = prefab, buffConfig = settings, priority = settings == null ? 0 : settings.priority };
    }

    /// <param name="level">One that the actor does not have is ignored.</param>
    /// <param name="func">Gets the record, also when more of that level are left.</param>
    public void RemoveBuff(int level, RemoveFunction func)
    {
        if (level < 1 || level > dataList.Count || dataList[level - 1] is not { } data) return;
        if (--data.count <= 0) dataList[level - 1] = null;
        func?.Invoke(data);
    }

    public bool IsEmpty() => !dataList.Exists(static d => d is { count: > 0 });
    public bool IsEmpty(int level) => level < 1 || dataList.Count < level || dataList[level - 1] is not { count: > 0 };
    public BuffFxData GetHighestLevelData() => dataList.FindLast(static d => d is not null);
}
