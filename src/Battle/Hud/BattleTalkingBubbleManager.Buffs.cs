/*
 * Counts the buffs on each actor by actor id, buff id and icon, whether or not an introduction is
 * open. RecordRoleBuff raises a count and RemoveRoleBuff lowers it; both also pass the change to
 * the open introduction if it belongs to that actor. When one opens later, ShowRecordedBuffs
 * replays the counts into it. Records come from a pool, and the map is made at the first buff, so
 * its readers check it for null.
 */
namespace Ostrel.Battle;

/// <summary>What buffs each actor has, so that an introduction opened later can show them.</summary>
public partial class BattleTalkingBubbleManager
{
    public class CacheBuffData
    {
        public int id;
        public string icon;
        public int num;

        public void Reset() => (id, icon, num) = (0, null, 0);
    }

    /// <summary>By actor, buff and icon.</summary>
    Dictionary<uint, Dictionary<int, Dictionary<string, CacheBuffData>>> mRoleBuffMap;
    readonly Stack<CacheBuffData> mBuffDataPool = new();

    /// <summary>
    /// Null unless an introduction is open and its actor has this id; a node without a role matches
    /// no id.
    /// </summary>
    BattleIntroductionBubble IntroductionOf(uint casterID) =>
        battleIntroductionBubble != null && actorNode != null && actorNode.role?.id == casterID ? battleIntroductionBubble : null;

    void ShowRecordedBuffs(uint casterID)
    {
        if (mRoleBuffMap is null || !mRoleBuffMap.TryGetValue(casterID, out var buffs)) return;
        foreach ((int id, Dictionary<string, CacheBuffData> icons) in buffs)
            foreach ((string icon, CacheBuffData data) in icons) battleIntroductionBubble.UpdateBuffIcon(id, icon, data.num);
    }

    public void RecordRoleBuff(uint casterID, int buffID, string icon, int segment)
    {
        if (string.IsNullOrEmpty(icon)) return;
        mRoleBuffMap ??= new();
        if (!mRoleBuffMap.TryGetValue(casterID, out var buffs)) mRoleBuffMap[casterID] = buffs = new();
        if (!buffs.TryGetValue(buffID, out Dictionary<string, CacheBuffData> icons)) buffs[buffID] = icons = new();
        if (!icons.TryGetValue(icon, out CacheBuffData data))
        {
            icons[icon] = data = GetBuffDataRef();
            (data.id, data.icon, data.num) = (buffID, icon, 0);
        }
        // New records start at 0, so the first buff counts 1 and a second with the same icon 2.
        data.num++;
        BattleIntroductionBubble shown = IntroductionOf(casterID);
        if (shown != null && shown.UpdateBuffIcon(buffID, icon, data.num)) shown.RebuildLayoutBuffList();
    }

    /// <param name="icon">Without one, the first that the buff has.</param>
    public void RemoveRoleBuff(uint casterID, int buffID, string icon)
    {
        if (mRoleBuffMap is null || !mRoleBuffMap.TryGetValue(casterID, out var buffs) || !buffs.TryGetValue(buffID, out Dictionary<string, CacheBuffData> icons)) return;
        if (string.IsNullOrEmpty(icon)) icon = icons.Keys.FirstOrDefault();
        if (icon is null || !icons.TryGetValue(icon, out CacheBuffData data)) return;
        BattleIntroductionBubble shown = IntroductionOf(casterID);
        // With a count of 2, the first removal leaves 1 and the second comes in here.
        if (data.num < 2)
        {
            if (shown != null) shown.RemoveBuffIcon(buffID, icon);
            // Kept: the buff goes with every icon it had.
            buffs.Remove(buffID);
            ReleaseBuffDataRef(data);
            return;
        }
        data.num--;
        if (shown != null) shown.UpdateBuffIcon(buffID, icon, data.num);
    }

    CacheBuffData GetBuffDataRef() => mBuffDataPool.TryPop(out CacheBuffData data) ? data : new();

    void ReleaseBuffDataRef(CacheBuffData data)
    {
        // Emptied before it waits in the pool, so that it holds no icon string there.
        data.Reset();
        mBuffDataPool.Push(data);
    }
}
