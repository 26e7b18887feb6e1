/*
 * Prepares the timeline of a skill for one EpisodeAction. BindTimeline hands each output to Bind,
 * which sets the track's muted flag and then picks a handler from a table by the track's type. A
 * handler may give the director an object through SetBinding, write the actors of this use into
 * the track or its clips, or do both. Targets come from the action's list for the track's segment,
 * and ids become actors through the action's player. What is written stays on the shared timeline,
 * so binding must be done anew for each use.
 */
namespace Ostrel.Battle;

/// <summary>
/// Ties the tracks of a skill to the objects of one use of it. Kinds of tracks are known by their exact class. Missing
/// actors are left out.
/// </summary>
[ScriptSlots]
public class BattleTracksBinding
{
    public delegate void BindingHandler(TimelineDirector director, TrackOutput binding, EpisodeAction e);

    readonly Dictionary<Type, BindingHandler> bindings;

    /// <summary>
    /// Handlers cast the track without a check, relying on the class they are listed under, so
    /// change the two together. A class that is missing here still gets its muted flag from Bind,
    /// but its binding stays as the director had it.
    /// </summary>
    public BattleTracksBinding() => bindings = new()
    {
        [typeof(AnimationSpeedTrack)] = BindingAnimationSpeedTrack,
        [typeof(AnimatorTrack)] = BindingAnimationTrack,
        [typeof(AnimationTriggerTrack)] = BindingAnimationTriggerTrack,
        [typeof(SoundTrack)] = BindingAudioTrack,
        [typeof(AudioExTrack)] = BindingAudioExTrack,
        [typeof(CardDissolveTrack)] = BindingCardDissolveTrack,
        [typeof(CameraShakeTrack)] = BindingCameraShakeTrack,
        [typeof(EventTrack)] = BindingEventTrack,
        [typeof(FlashTrack)] = BindingFlashTrack,
        [typeof(GraynessTrack)] = BindingGraynessTrack,
        [typeof(HudTrack)] = BindingHudTrack,
        [typeof(JumpoutTrack)] = BindingJumpoutTrack,
        [typeof(ParticleSpawnTrack)] = BindingParticleSpawnTrack,
        [typeof(ParticleAttackTrack)] = BindingParticleAttackTrack,
        [typeof(ShrinkTrack)] = BindingShrinkTrack,
        [typeof(SpriteColorTrack)] = BindingSpriteColorTrack,
        [typeof(TransformAnimationTrack)] = BindingTransformAnimationTrack,
        [typeof(MoveAttackTrack)] = BindingMoveAttackTrack,
        [typeof(CrazingTrack)] = BindCrazingTrack,
        [typeof(SpriteSelfLightTrack)] = BindingSpriteSelfLightTrack,
        [typeof(CameraShotTrack)] = BindingChinemachine,
        [typeof(OutsideSkillTrack)] = BindingOutsideSkillTrack,
    };

    public void Bind(TimelineDirector director, TrackOutput binding, EpisodeAction action)
    {
        TimelineTrack track = binding.track;
        // An output without a track has no key to bind under. It is logged and skipped, so that
        // the outputs after it are still bound.
        if (track == null)
        {
            Log.Warning(string.Format("BattleTracksBinding bind error binding.sourceObject==null，name={0} asset={1}, type = {2}", director.name, director.timeline == null ? "" : director.timeline.name, binding.targetType));
            return;
        }
        // The timeline is shared: what an earlier use with other hits left must not count.
        track.muted = !SkillTracks.Plays(track, action);
        if (bindings.TryGetValue(track.GetType(), out BindingHandler handler)) handler(director, binding, action);
    }

    public void BindTimeline(TimelineDirector director, Timeline timelineAssets, EpisodeAction action)
    {
        foreach (TrackOutput output in timelineAssets.outputs) Bind(director, output, action);
    }

    static void ToCaster(TimelineDirector director, TrackOutput binding, EpisodeAction e) => director.SetBinding(binding.track, CasterNode(e));

    /// <summary>
    /// This handler and the six after it need only the caster's node. When the caster has none,
    /// null is passed to SetBinding.
    /// </summary>
    void BindingAnimationSpeedTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);
    void BindingCardDissolveTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);
    void BindingGraynessTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);
    void BindingHudTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);
    void BindingJumpoutTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);
    void BindingShrinkTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);
    void BindingTransformAnimationTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ToCaster(director, binding, e);

    void BindingAnimationTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => director.SetBinding(binding.track, CasterAnimator(e));

    void BindingAnimationTriggerTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (AnimationTriggerTrack)binding.track;
        BattleActorNode caster = CasterNode(e);
        // A use without a body or without targets must not move those of the last one.
        (track.source, track.dests) = (null, null);
        if (caster == null || caster.card == null)
        {
            // The clips have fields of their own for the same things, so clearing the track alone
            // would leave the last caster and targets in them.
            foreach (AnimationTriggerClip clip in AssetsOf<AnimationTriggerClip>(track)) (clip.animator, clip.source, clip.dests) = (null, null, null);
            return;
        }
        director.SetBinding(track, caster.card.animator);
        // Without a target list the animator is already bound, while source and dests stay null.
        // An empty list goes on and gives empty dests.
        if (TargetsOf(e, track.segment) is not { } targets) return;
        track.dests = Nodes(e, targets, static id => Log.Error(string.Format("Get target Error >>> {0}", id)));
        track.source = caster;
    }

    void BindingAudioTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        // A sound runs as fast as the game does when it begins.
        foreach (TimelineClip clip in binding.track.clips) clip.timeScale = Clock.timeScale;
        director.SetBinding(binding.track, e.role.audio);
    }

    void BindingAudioExTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => BindingAudioTrack(director, binding, e);

    /// <summary>
    /// Uses the animator on the stage's own object. Without a stage null is bound, whereas
    /// BindingChinemachine then leaves the binding alone.
    /// </summary>
    void BindingCameraShakeTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) =>
        director.SetBinding(binding.track, HubOf(e).Exists(out BattleComponentHub hub) ? hub.GetComponent<Animator>() : null);

    void BindingEventTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e) => ((EventTrack)binding.track).bindEpisode = e;

    void BindingFlashTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (FlashTrack)binding.track;
        List<BattleActorNode> nodes = new();
        if (TargetsOf(e, track.segment) is { } targets)
        {
            // The segment needs a target list even for a flash on the caster: a segment past the
            // end of e.targets leaves nodes empty.
            bool onCaster = track.bindingStamp is TrackBindingStamp.Binding_Src or TrackBindingStamp.Binding_SrcArea;
            nodes = onCaster ? [CasterNode(e)] : Nodes(e, targets);
        }
        // Without targets too: those of the last use would flash.
        foreach (FlashClip clip in AssetsOf<FlashClip>(track)) clip.nodes = nodes;
        ToCaster(director, binding, e);
    }

    void BindingParticleSpawnTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (ParticleSpawnTrack)binding.track;
        track.parents = new();
        Transform one = null;
        if (track.bindingStamp is TrackBindingStamp.Binding_Default or TrackBindingStamp.Binding_Src) one = ModelOf(e.role);
        else if (track.bindingStamp == TrackBindingStamp.Binding_Dest && TargetsOf(e, track.segment) is { } targets)
        {
            List<Transform> models = targets.Select(id => ModelOf(e.player.GetRole(id, true))).Where(static model => model != null).ToList();
            // The hit's targets are counted, not the models found. With targets 7 and 9, of which
            // 9 is missing, parents holds the model of 7 and null is bound; with 7 alone, parents
            // stays empty and its model is bound.
            if (targets.Count > 1) track.parents = models;
            else one = models.FirstOrDefault();
        }
        director.SetBinding(track, one);
    }

    void BindingParticleAttackTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (ParticleAttackTrack)binding.track;
        // Nodes looks ids up through the player, so without one the track's fields are left alone
        // and just the root is bound.
        if (e.player != null)
        {
            track.source = CasterNode(e);
            // New lists: a playback that runs may still use the old ones.
            track.dest = TargetsOf(e, track.segment) is { } targets ? Nodes(e, targets) : new();
            track.rootSources = Nodes(e, e.rootSourceIds);
            track.player = e.player;
            track.manager = HubOf(e).Exists(out BattleComponentHub hub) ? hub.outsideManager : null;
        }
        ToRoot(director, binding, e, nameof(BindingParticleAttackTrack));
    }

    void BindingSpriteColorTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (SpriteColorTrack)binding.track;
        director.SetBinding(track, FirstTargetOrCaster(e, track.bindingStamp, track.segment));
    }

    void BindingSpriteSelfLightTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (SpriteSelfLightTrack)binding.track;
        director.SetBinding(track, FirstTargetOrCaster(e, track.bindingStamp, track.segment));
    }

    void BindingMoveAttackTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        var track = (MoveAttackTrack)binding.track;
        if (e.player != null)
        {
            List<uint> targets = TargetsOf(e, track.segment);
            track.source = CasterNode(e);
            // Null when the hit has no target list, where a particle attack gets an empty list;
            // targetPosSet and cineControl are then null too.
            track.dest = targets is null ? null : Nodes(e, targets);
            // Made from dest and not from the ids, so both keep the same length and order: of
            // targets at positions 6 and 8, with the first missing, one node and the position 8
            // remain.
            track.targetPosSet = track.dest?.ConvertAll(static node => node.role.position);
            track.cineControl = targets is null ? null : e.player.cameraGroupController;
            track.animator = CasterAnimator(e);
        }
        ToRoot(director, binding, e, nameof(BindingMoveAttackTrack));
    }

    void BindCrazingTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        ((CrazingTrack)binding.track).source = CasterNode(e);
        ToRoot(director, binding, e, nameof(BindCrazingTrack));
    }

    void BindingChinemachine(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        // The brain must sit on the object of battleCamera itself. When any link of this chain is
        // missing, the director's binding stays as it was.
        if (HubOf(e).Exists(out BattleComponentHub hub) && hub.battleCamera != null && hub.battleCamera.TryGetComponent(out CameraBrain brain)) director.SetBinding(binding.track, brain);
    }

    void BindingOutsideSkillTrack(TimelineDirector director, TrackOutput binding, EpisodeAction e)
    {
        if (!HubOf(e).Exists(out BattleComponentHub hub)) return;
        if (hub.outsideManager != null) director.SetBinding(binding.track, hub.outsideManager);
        ((OutsideSkillTrack)binding.track).player = e.player;
    }

    static void ToRoot(TimelineDirector director, TrackOutput binding, EpisodeAction e, string handler)
    {
        Transform root = e.role.GetRoleTransform();
        if (root == null)
        {
            Log.Error(handler + " can not find role's root transform");
            // The director's own transform stands in, so that the track still has an object to
            // work on.
            root = director.transform;
        }
        director.SetBinding(binding.track, root);
    }

    static BattleActorNode FirstTargetOrCaster(EpisodeAction e, TrackBindingStamp stamp, int segment)
    {
        // Only the first id counts: for targets 8 and 9 the node of 8 is returned, and if 8 is
        // missing or has no node, the caster's, never that of 9. A target list implies that
        // e.player is set, so GetRole can be called without a check.
        if (stamp == TrackBindingStamp.Binding_Dest && TargetsOf(e, segment) is [var first, ..] && e.player.GetRole(first, true) is { } target && target.node != null) return target.node;
        return CasterNode(e);
    }

    /// <summary>Null when the hit has none.</summary>
    static List<uint> TargetsOf(EpisodeAction e, int segment) => e.player != null && segment >= 0 && segment < e.targets.Count ? e.targets[segment] : null;

    /// <summary>
    /// Keeps the order of the ids, and duplicates. Ids without a role and roles without a node drop
    /// out, so an index in the result need not match one in ids; missing is called for the former
    /// only. The action must have a player.
    /// </summary>
    static List<BattleActorNode> Nodes(EpisodeAction e, List<uint> ids, Action<uint> missing = null)
    {
        var nodes = new List<BattleActorNode>();
        foreach (uint id in ids)
        {
            Role role = e.player.GetRole(id, true);
            if (role is null) missing?.Invoke(id);
            else if (role.node != null) nodes.Add(role.node);
        }
        return nodes;
    }

    static IEnumerable<T> AssetsOf<T>(TimelineTrack track) where T : ClipAsset => track.clips.Select(static clip => clip.asset).OfType<T>();

    static BattleActorNode CasterNode(EpisodeAction e) => e.role.node;

    static Animator CasterAnimator(EpisodeAction e)
    {
        BattleActorNode node = CasterNode(e);
        return node == null || node.card == null ? null : node.card.animator;
    }

    static Transform ModelOf(Role role) => role is null || role.roleGO == null ? null : role.roleGO.transform;
    static BattleComponentHub HubOf(EpisodeAction e) => e.player != null && e.player.hub != null ? e.player.hub : null;
}
