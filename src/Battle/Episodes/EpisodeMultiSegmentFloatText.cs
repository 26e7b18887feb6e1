/*
 * Shows one text for all hits of a skill. Each Play steps to the next hit's entry and hands the
 * text manager the text that is already up, found by its id. AppendSegment fills the entries
 * beforehand, and Restart must come before the hits are played again, or the index runs past the
 * end.
 */
namespace Ostrel.Battle;

/// <summary>A text that counts on with every hit.</summary>
[ScriptSlots]
public class EpisodeMultiSegmentFloatText : Episode
{
    [ScriptSlots]
    public class SegmentInfo
    {
        public uint caster;
        public string style;
        public string multiStyle;
        public string text;
        public float delay;
        public Vector2 offset;
    }

    /// <summary>By hit.</summary>
    public List<SegmentInfo> mutiSegmentInfo = new();

    /// <summary>The hit that was shown last.</summary>
    public int curSegmentIdx = -1;

    /// <summary>The text that all hits share, or -1.</summary>
    public int floatTextUUID = -1;

    /// <summary>Replaces what the hit had.</summary>
    public void AppendSegment(SegmentInfo segmentInfo, int segment)
    {
        while (mutiSegmentInfo.Count <= segment) mutiSegmentInfo.Add(new());
        // Hits may arrive in any order: segment 2 on an empty list first makes blank entries 0 to
        // 2, then fills the last.
        mutiSegmentInfo[segment] = segmentInfo;
    }

    /// <summary>The skill begins, maybe for the second time.</summary>
    public void Restart() => curSegmentIdx = floatTextUUID = -1;

    public override void Play(bool main)
    {
        // Counts before the checks, so a hit that cannot be shown still uses up its entry.
        curSegmentIdx++;
        if (curSegmentIdx >= mutiSegmentInfo.Count)
        {
            Log.Warning("多段伤害统计数不一致:" + curSegmentIdx + ",total:" + mutiSegmentInfo.Count);
            return;
        }
        SegmentInfo shown = mutiSegmentInfo[curSegmentIdx];
        Role role = player.GetRole(shown.caster, true);
        if (role is null || role.node == null || player.hub == null || player.hub.textManager == null) return;
        BattleFloatTextManager texts = player.hub.textManager;
        BattleFloatText same = floatTextUUID == -1 ? null : texts.FindFloatText(floatTextUUID);
        if (floatTextUUID != -1 && same is null) Log.Error("can not find floattext:" + floatTextUUID);
        // The returned id is kept for the next hit, also when the earlier text was lost.
        floatTextUUID = texts.FloatText(shown.style, shown.text, role.node.transform, shown.delay, false, shown.offset, role, same, shown.multiStyle, curSegmentIdx, null);
    }

    public override void Clear()
    {
        mutiSegmentInfo.Clear();
        Restart();
        base.Clear();
    }
}
