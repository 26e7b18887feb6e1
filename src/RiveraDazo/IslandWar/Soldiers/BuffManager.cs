/*
 * Keeps a soldier's timed effects in one list per kind, counts them down each frame, and has the
 * soldier recompute his stats when a list gains or loses an entry.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>What slows or speeds up a soldier for a while.</summary>
public class BuffManager : Component
{
    SoliderBehaviour mSolider;
    readonly Dictionary<EBuffType, List<BuffItem>> mBuffDict = new();

    public override void Awake() => mSolider = GetComponent<SoliderBehaviour>();

    /// <summary>A second one of the same kind only lasts anew.</summary>
    public void AddBuff(EBuffType buffType, ESoliderType soliderType, int val, bool isPercent, float duration)
    {
        if (!mBuffDict.TryGetValue(buffType, out List<BuffItem> buffs)) mBuffDict[buffType] = buffs = new List<BuffItem>();
        // A repeat from the same soldier type changes only the time: the first value stays,
        // nothing stacks, and no recomputing is needed.
        if (buffs.Find(b => b.soliderType == soliderType) is { } known)
        {
            known.duration = duration;
            return;
        }
        buffs.Add(new BuffItem { soliderType = soliderType, val = val, isPercent = isPercent, duration = duration });
        OnBuffUpdate(buffType);
    }

    public override void Update()
    {
        foreach ((EBuffType type, List<BuffItem> buffs) in mBuffDict)
        {
            foreach (BuffItem buff in buffs) buff.duration -= Clock.deltaTime;
            if (buffs.RemoveAll(static b => b.duration <= 0) > 0) OnBuffUpdate(type);
        }
    }

    /// <summary>
    /// Passes the whole list, or null if there is none, because the soldier sums it from scratch.
    /// </summary>
    public void OnBuffUpdate(EBuffType buffType) => mSolider.OnBuffUpdate(buffType, mBuffDict.GetValueOrDefault(buffType));

    public void Clear() => mBuffDict.Clear();
}
