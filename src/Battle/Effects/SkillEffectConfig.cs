namespace Ostrel.Battle;

/// <summary>
/// Places the parts of a skill's effect between the caster and a target: on the caster's body, where its spell starts, at
/// the target, and on the way between them. Each target has an instance of the effect; only the first shows all of it.
/// </summary>
[ScriptSlots]
public partial class SkillEffectConfig : Component
{
    public BodyEffectNode[] bodyEffects = [];

    /// <summary>Each belongs to the instance of the same number.</summary>
    public SourceEffectNode[] sourceEffects = [];
    public DestEffectNode[] destEffects = [];
    public FlyEffectNode[] flyEffects = [];

    /// <summary>Flying parts are rolled by half a turn.</summary>
    [NotStored] public bool flyEffectNeedReverse;

    /// <summary>Parts were destroyed, so the instance must not go back to its pool.</summary>
    [NotStored] public bool needDestroy;

    /// <summary>Parts that an instance does not show are destroyed, not switched off.</summary>
    public static bool isOpenDestroy2;

    /// <summary>Clips of the effect's own timeline leave hidden parts alone.</summary>
    public static bool isOpenTimelineActiveControl = true;

    [NotStored] public Dictionary<GameObject, bool> dicHideObjects = new();
    [NotStored] public TimelineDirector playableDirector;

    /// <summary>What was taken from the timeline's clips, by the name under which the director knows it.</summary>
    [NotStored] public Dictionary<string, EngineObject> dicPlayable2Object = new();

    /// <summary>The number of this instance: which of the targets it belongs to.</summary>
    int thisIndex;

    public override void Awake()
    {
        foreach (FlyEffectNode fly in flyEffects)
        {
            if (fly.m_Effect == null) continue;
            Transform part = fly.m_Effect.transform;
            (fly.oriPos, fly.oriQuat, fly.oriScale, fly.oriWorld2LocalMat) = (part.localPosition, part.localRotation, part.localScale, part.worldToLocal);
        }
        foreach (PointEffectNode node in destEffects.Concat<PointEffectNode>(sourceEffects))
        {
            if (node is null || !node.flipBySide || node.m_Effect == null) continue;
            Transform part = node.m_Effect.transform;
            (node.oriPos, node.oriQuat, node.oriScale) = (part.localPosition, part.localRotation, part.localScale);
        }
    }

    public override void OnDisable() => RepairTimeline();

    /// <param name="index">0 shows all parts; the others show what every target gets.</param>
    /// <param name="node">The caster's.</param>
    public void Initialize(int index, ActorNodeBase node)
    {
        dicHideObjects.Clear();
        foreach (BodyEffectNode body in bodyEffects) ShowOrHide(body, index <= 0, node);
        foreach (DestEffectNode dest in destEffects) ShowOrHide(dest, index <= 0 || dest.NeedClone, node);
        foreach (FlyEffectNode fly in flyEffects) ShowOrHide(fly, index <= 0 || fly.NeedClone, node);
        for (int i = 0; i < sourceEffects.Length; i++)
            if (sourceEffects[i] is { } source) ShowOrHide(source, i == index, node);
        thisIndex = index;
        enabled = true;
        if (isOpenTimelineActiveControl) TakeHiddenFromTimeline();
    }

    void ShowOrHide(EffectNode part, bool shown, ActorNodeBase node)
    {
        if (part.m_Effect == null) return;
        if (shown)
        {
            if (part.needScale && node != null && node.card != null) part.m_Effect.transform.localScale = node.card.transform.localScale;
        }
        else if (isOpenDestroy2)
        {
            DestroyNow(part.m_Effect);
            needDestroy = true;
        }
        else
        {
            part.m_Effect.SetActive(false);
            dicHideObjects[part.m_Effect] = true;
        }
    }

    bool FindTimeline()
    {
        if (playableDirector == null) playableDirector = GetComponent<TimelineDirector>();
        return playableDirector != null && playableDirector.timeline != null;
    }

    /// <summary>Otherwise its clips would switch the hidden parts on again.</summary>
    void TakeHiddenFromTimeline()
    {
        if (!FindTimeline()) return;
        foreach (TimelineTrack track in playableDirector.timeline.tracks)
        {
            if (track is not ControlTrack || track.muted) continue;
            foreach (TimelineClip clip in track.clips)
            {
                if (clip.asset is not ControlTrackClip control || !control.source.Resolve(playableDirector).Exists(out GameObject part) || !dicHideObjects.ContainsKey(part)) continue;
                part.SetActive(false);
                playableDirector.SetReference(control.source.name, null);
                dicPlayable2Object[control.source.name] = part;
            }
        }
    }

    /// <summary>Gives the timeline back what <see cref="Initialize"/> took from its clips.</summary>
    public void RepairTimeline()
    {
        if (dicPlayable2Object.Count == 0 || !FindTimeline()) return;
        foreach ((string name, EngineObject part) in dicPlayable2Object)
            if (!string.IsNullOrEmpty(name) && part != null) playableDirector.SetReference(name, part);
        dicPlayable2Object.Clear();
    }

    /// <summary>Puts all parts back where the template has them. Hidden ones stay hidden until the timeline shows them.</summary>
    public void Reset()
    {
        foreach (BodyEffectNode body in bodyEffects) ResetEffect(body.m_Effect);
        foreach (SourceEffectNode source in sourceEffects) ResetEffect(source?.m_Effect);
        foreach (DestEffectNode dest in destEffects) ResetFestEffect(dest);
        foreach (FlyEffectNode fly in flyEffects) ResetFlyingEffect(fly);
        RepairTimeline();
        IsInit = false;
        (targetBodyTrans, targetNode) = (null, null);
    }

    public void ResetEffect(GameObject go) { if (go != null) go.transform.localPosition = Vector3.zero; }

    public void ResetFestEffect(DestEffectNode item) { if (item is { flipBySide: true }) Restore(item.m_Effect, item.oriPos, item.oriQuat, item.oriScale); }
    public void ResetFlyingEffect(FlyEffectNode item) { if (item is not null) Restore(item.m_Effect, item.oriPos, item.oriQuat, item.oriScale); }

    static void Restore(GameObject part, Vector3 position, Rotation rotation, Vector3 scale)
    {
        if (part == null) return;
        part.transform.SetLocalPose(position, rotation);
        part.transform.localScale = scale;
    }
}
