/*
 * Binds the tracks of a timeline to the actor shown on one card and plays it. Play puts the
 * timeline on the director, Bind looks up a handler for each output by the class of its track, and
 * the handler picks the target: the card's animator, the node, its transform, the sound source or
 * the director's transform. The task Playing then starts the director and polls it each frame.
 * Bindings must stand before the director starts, so Play calls Bind first.
 */
using System.Collections;
using Ostrel.Battle;

/// <summary>
/// Plays a skill's timeline on one actor outside a battle, on a card of the interface. Handlers hear "PlayBegin" and
/// "PlayEnd".
/// </summary>
[ScriptSlots]
public class UIAssistant : Component
{
    /// <summary>
    /// The handlers are static, so one table serves all instances and the assistant comes in as an
    /// argument.
    /// </summary>
    delegate void BindingHandler(TrackOutput binding, UIAssistant assistant);

    /// <summary>By the exact class of a track. The others stay unbound.</summary>
    static readonly Dictionary<Type, BindingHandler> bindings = new()
    {
        [typeof(AnimationSpeedTrack)] = BindingToAnimator,
        [typeof(AnimatorTrack)] = BindingToAnimator,
        [typeof(AnimationTriggerTrack)] = BindingToAnimator,
        [typeof(SoundTrack)] = BindingAudioTrack,
        [typeof(CardDissolveTrack)] = BindingToNode,
        [typeof(FlashTrack)] = BindingFlashTrack,
        [typeof(GraynessTrack)] = BindingToNode,
        [typeof(JumpoutTrack)] = BindingToNode,
        [typeof(ParticleSpawnTrack)] = BindingParticleSpawnTrack,
        [typeof(ParticleAttackTrack)] = BindingParticleAttackTrack,
        [typeof(ShrinkTrack)] = BindingToNode,
        [typeof(SpriteColorTrack)] = BindingToNode,
        [typeof(TransformAnimationTrack)] = BindingToNode,
    };

    public TimelineDirector director;
    public BattleActorNode node;
    public SoundSource audioSource;
    public Action<string> onEvent;
    /// <summary>
    /// Stays set after a timeline has run out, so only IsPlaying tells whether something still
    /// plays.
    /// </summary>
    [NotStored] public RunningTask routine;

    public void Play(Timeline timeline)
    {
        director.timeline = timeline;
        Bind(director, timeline);
        routine = StartTask(Playing());
    }

    IEnumerator Playing()
    {
        // Told before the director starts, so handlers can prepare the card.
        Guard.Each(onEvent, static tell => tell("PlayBegin"));
        director.Play();
        while (IsPlaying()) yield return null;
        Guard.Each(onEvent, static tell => tell("PlayEnd"));
    }

    public void Stop()
    {
        if (routine is not null) StopTask(routine);
        routine = null;
        // Taken away only during play; a director that has finished keeps its timeline.
        if (IsPlaying()) director.timeline = null;
    }

    public bool IsPlaying() => director != null && director.isPlaying;

    public void RegisterHandler(Action<string> handler) => onEvent += handler;

    // Kept: the own director is bound, whichever is named.
    public void Bind(TimelineDirector director, Timeline timeline)
    {
        if (timeline == null) return;
        foreach (TrackOutput binding in timeline.outputs)
            if (bindings.TryGetValue(binding.track.GetType(), out BindingHandler handler)) handler(binding, this);
    }

    static void To(TrackOutput binding, UIAssistant assistant, EngineObject target) => assistant.director.SetBinding(binding.track, target);

    /// <summary>
    /// Without a node or card the target is null, which still goes to SetBinding.
    /// </summary>
    static void BindingToAnimator(TrackOutput binding, UIAssistant assistant) => To(binding, assistant, assistant.node == null || assistant.node.card == null ? null : assistant.node.card.animator);
    static void BindingAnimationSpeedTrack(TrackOutput binding, UIAssistant assistant) => BindingToAnimator(binding, assistant);
    static void BindingAudioTrack(TrackOutput binding, UIAssistant assistant) => To(binding, assistant, assistant.audioSource);
    static void BindingToNode(TrackOutput binding, UIAssistant assistant) => To(binding, assistant, assistant.node);

    static void BindingFlashTrack(TrackOutput binding, UIAssistant assistant)
    {
        // Other stamps return without calling SetBinding for the track.
        if (((FlashTrack)binding.track).bindingStamp is TrackBindingStamp.Binding_Src or TrackBindingStamp.Binding_SrcArea) BindingToNode(binding, assistant);
    }

    static void BindingParticleSpawnTrack(TrackOutput binding, UIAssistant assistant)
    {
        // Unlike a flash, a particle spawn also takes Binding_Default as this actor, and it needs
        // the transform rather than the node.
        if (((ParticleSpawnTrack)binding.track).bindingStamp is TrackBindingStamp.Binding_Default or TrackBindingStamp.Binding_Src) To(binding, assistant, assistant.node == null ? null : assistant.node.transform);
    }

    static void BindingParticleAttackTrack(TrackOutput binding, UIAssistant assistant)
    {
        // Source and dest are written to the track itself, not to the director's bindings. There
        // is only one actor here, so dest is cleared.
        var track = (ParticleAttackTrack)binding.track;
        (track.source, track.dest) = (assistant.node, null);
        To(binding, assistant, assistant.director.transform);
    }
}
