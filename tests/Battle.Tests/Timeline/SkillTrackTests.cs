/*
 * Puts single kinds of timeline tracks on a caster, plays them frame by frame and compares what
 * they changed at chosen moments. The constructor prepares two actors, an animator with a minimal
 * plan and a director with an empty timeline. Add then fills that timeline and binds each track,
 * which has to happen before Play. The first step after Play shows time 0 and a frame lasts a
 * sixtieth of a second, so 31 steps stand at 0.5 seconds. Most tests also stop the director, since
 * tracks have to give back what they borrowed.
 */
using Ostrel.Battle;
using Ostrel.Script;

namespace Battle.Tests;

/// <summary>Each kind of track on a caster at the origin and a target 10 metres ahead.</summary>
public class SkillTrackTests : ActorTest
{
    readonly BattleActorNode caster, target;
    readonly TimelineDirector director;
    readonly Timeline skill = new();
    readonly Animator animator;

    public SkillTrackTests()
    {
        (caster, target) = (Attached(1, Vector3.zero), Attached(7, new Vector3(0, 0, 10)));
        host.Step(2); // Cards take their size.
        animator = caster.card.animator;
        // Holds one idle state and just the parameters that the tracks read or set. Without
        // transitions nothing uses up a trigger, so a test can still read it frames later.
        var plan = new AnimatorPlan { layers = { new AnimatorPlan.Layer { states = { new AnimatorPlan.State { name = "idle" } } } } };
        foreach ((string name, AnimatorPlan.Kind kind) in new[] { ("CanMove", AnimatorPlan.Kind.Bool), ("Busy", AnimatorPlan.Kind.Bool), ("Skill", AnimatorPlan.Kind.Int), ("Ability", AnimatorPlan.Kind.Trigger), ("Return", AnimatorPlan.Kind.Trigger) })
            plan.parameters.Add(new AnimatorPlan.Parameter { name = name, hash = Animator.Hash(name), kind = kind });
        animator.plan = plan;
        director = caster.gameObject.AddComponent<TimelineDirector>();
        (director.playOnStart, director.timeline) = (false, skill);
    }

    /// <summary>
    /// Puts the track into the shared timeline, places its clips by start and length in seconds,
    /// and binds it to the object it works on.
    /// </summary>
    void Add(TimelineTrack track, EngineObject bound, params (ClipAsset clip, double at, double lasts)[] clips)
    {
        skill.Add(track);
        foreach ((ClipAsset clip, double at, double lasts) in clips) track.Add(clip, at, lasts);
        director.SetBinding(track, bound);
    }

    Material Body => caster.card.GetComponent<SkinnedMeshRenderer>().materials[0];

    [Fact]
    public void Looks_follow_their_curves_and_keep_their_end()
    {
        Add(new GraynessTrack(), caster, (new GraynessClip(), 0, 1));
        Add(new SpriteSelfLightTrack(), caster, (new SpriteSelfLightClip { template = { curve = Curve.Linear(0, 1, 1, 0.25f) } }, 0, 1));
        Add(new SpriteColorTrack(), caster, (new SpriteColorClip { template = { destColor = Color.red } }, 0, 1));
        Add(new CardDissolveTrack(), caster, (new CardDissolveClip(), 0, 1));
        Add(new ShrinkTrack(), caster, (new ShrinkClip { template = { shrink = ShrinkBehaviour.ShrinkType.attack } }, 0, 1));
        // Starts at 5 seconds, which the playback never reaches, so that Stop has to apply it.
        Add(new SpriteColorTrack(), target, (new SpriteColorClip { template = { destColor = Color.blue } }, 5, 1));
        // Halves the shrink, so that a dip of 0.137 shows as 0.0685 and the scale comes to about
        // 0.93.
        caster.scaleAttenuation = 0.5f;
        director.Play();
        host.Step(31);
        // Half way: grayness and dissolve run from 0 to 1, and the light falls from 1 to 0.25,
        // which gives 0.625.
        Assert.Equal((0.5f, 0.625f, 0.5f), (Body.GetFloat("_Grayness"), Body.GetFloat("_SelfLightness"), Body.GetFloat("_SliceAmount")));
        host.Step(14); // Into the dip near three quarters.
        Assert.Equal(1 - 0.137f / 2, caster.transform.localScale.x, 2);
        host.Step(30);
        // 75 steps are past the end of the clips at 1 second. The looks hold their last value, but
        // the scale is back at one.
        Assert.Equal((1f, 0.25f, Color.red, Vector3.one), (Body.GetFloat("_Grayness"), Body.GetFloat("_SelfLightness"), Body.color, caster.transform.localScale));
        director.Stop();
        // The end of what was never reached shows too, as if it had been played.
        Assert.Equal((0, Color.blue), (Body.GetFloat("_SliceAmount"), target.card.GetComponent<SkinnedMeshRenderer>().material.color));
    }

    [Fact]
    public void Two_speeds_give_back_what_was_before_the_first()
    {
        Add(new AnimationSpeedTrack(), caster, (new AnimationSpeedClip { template = { speed = 0.2f } }, 0, 0.1), (new AnimationSpeedClip { template = { speedCurve = Curve.Linear(0, 0, 1, 4) } }, 0.5, 1));
        director.Play();
        host.Step(20);
        // The first clip ended at 0.1 seconds, yet its speed stays on in the gap before the
        // second.
        Assert.Equal(0.2f, animator.speed);
        host.Step(41);
        // Step 61 stands at 1 second, the middle of the second clip, where its curve from 0 to 4
        // gives 2.
        Assert.Equal(2, animator.speed, 2);
        director.Stop();
        // Stopped inside the second clip, the animator returns to 1 and not to the 0.2 that the
        // second clip found.
        Assert.Equal(1, animator.speed);
    }

    /// <summary>
    /// Case one leaves CanMove off and the card turns to its target. Case two sets CanMove and the
    /// card does not turn. In case three the animator is busy, so nothing is set at all.
    /// </summary>
    [Theory]
    [InlineData(false, "CanMove", false, true)]
    [InlineData(false, "CanMove", true, false)]
    [InlineData(true, "CanMove", false, false)]
    public void An_attack_sets_the_animator_off_once_unless_that_is_busy(bool busy, string flag, bool value, bool turns)
    {
        // Off to the side, because a target straight ahead would need no turn that the test could
        // see.
        target.transform.position = new Vector3(5, 0, 5);
        host.Step();
        Add(new AnimationTriggerTrack { source = caster, dests = [target] }, animator,
            (new AnimationTriggerClip { template = { boolConfig = [new() { animStr = flag, animBool = value }], IntConfig = [new() { value = 3 }], ConflitBool = [new() { animStr = "Busy", animBool = true }], m_moveTo = e_MoveTo.Row } }, 0.1, 1));
        // Matches the clip's conflict entry, Busy being true, and that is what holds the attack
        // back.
        animator.SetBool("Busy", busy);
        director.Play();
        // 12 steps stand at about 0.18 seconds, just after the clip's start at 0.1.
        host.Step(12);
        Assert.Equal((!busy, !busy && value, busy ? 0 : 3), (animator.GetBool("Ability"), animator.GetBool("CanMove"), animator.GetInt("Skill")));
        Assert.Equal(busy ? null : e_MoveTo.Row, caster.card.actConfig?.moveTo);
        if (!busy) Assert.Equal(turns, caster.card.transform.localRotation != Rotation.identity);
        host.Step(90);
        // The clip ended at 1.1 seconds, and by now the turn has been taken back.
        Assert.Equal(Rotation.identity, caster.card.transform.localRotation);
        // Nothing else clears the trigger, and left set it would make the last check pass by
        // itself.
        animator.ResetTrigger("Ability");

        // One that was never reached does it at the stop, so that a skipped skill leaves no one behind.
        director.Play();
        director.Stop();
        Assert.Equal(!busy, animator.GetBool("Ability"));
    }

    [Fact]
    public void An_attacker_goes_to_its_target_and_home()
    {
        // Together with the size of 1.5 this gives the scale that the caster reaches at its
        // target: 1.2 / 1.5 = 0.8.
        target.card.transform.localScale = Vector3.one * 1.2f;
        target.card.config.size = 1.5f;
        caster.card.transform.localScale = Vector3.one;
        var home = new MoveAttackClip { template = { moveAttackConfig = new() { moveType = MoveAttackConfig.MoveType.Backward, AnimTrigger = true } } };
        Add(new MoveAttackTrack { source = caster, dest = [target], animator = animator }, caster.transform, (new MoveAttackClip(), 0, 0.5), (home, 1, 0.5));
        director.Play();
        host.Step(16);
        // 0.25 seconds is half of the way out: z is 5 of 10, and the scale is midway between 1 and
        // 0.8.
        Assert.Equal((5f, 0.9f), (caster.card.transform.position.z, caster.card.transform.localScale.x));
        host.Step(30);
        // At 0.75 seconds neither clip is active, and the attacker waits at its target.
        Assert.Equal((10f, 0.8f), (caster.card.transform.position.z, caster.card.transform.localScale.x));
        host.Step(30);
        Expect("Tigger:Return");
        // 1.25 seconds is about half way home. A range is enough here, as the exact path back is
        // not what matters.
        Assert.InRange(caster.card.transform.position.z, 4, 6);
        host.Step(30);
        Assert.Equal((Vector3.zero, Vector3.one), (caster.card.transform.position, caster.card.transform.localScale));

        // An actor that is put away loses its card while the skill goes on.
        director.Play();
        // About 1.15 seconds, inside the way home, so the card is taken from a move that is still
        // running.
        host.Step(70);
        Expect("Tigger:Return");
        caster.DettachActor();
        host.Step(10);
        // No check follows: the frames without a card and this stop only have to pass without
        // throwing.
        director.Stop();
    }

    [Fact]
    public void A_place_moves_its_own_way_and_returns_also_in_a_loop()
    {
        var clip = new Clip { length = 1 };
        clip.tracks.Add(new ClipTrack { field = "at.x", curve = Curve.Linear(0, 0, 1, 2) });
        Add(new TransformAnimationTrack(), target, (new TransformAnimationClip { template = { clip = clip, shouldDistinguishNodeFoward = true } }, 0, 1));
        // The clip moves towards positive x. For a place that faces left, the 1 metre at half time
        // has to come out as x = -1.
        target.torward = Vector3.left;
        director.wrapMode = TimelineWrap.Loop;
        director.Play();
        // 31 and 29 steps make one full loop of 60, so both rounds look at the same moment. A
        // second round that started from the moved place would give another x.
        foreach (int _ in new[] { 1, 2 })
        {
            host.Step(31);
            Assert.Equal(-1, target.transform.position.x, 1);
            host.Step(29);
        }
        director.Stop();
        Assert.Equal(new Vector3(0, 0, 10), target.transform.position);
        // The helper object must not outlive the playback, and one more frame is given for it to
        // go.
        host.Step();
        Assert.Null(GameObject.Find("TransformAnimationDummy"));
    }

    /// <summary>
    /// The clips overlap from 0.5 to 1 second. Without takeover the first keeps its 0.5, and when
    /// it ends the time returns to 1, not to the second clip's 0.2. With takeover 0.2 holds from
    /// the overlap on. At a game speed of 2 the clips change nothing.
    /// </summary>
    [Theory]
    [InlineData(1, false, 0.5f, 1)]
    [InlineData(1, true, 0.2f, 0.2f)]
    [InlineData(2, false, 2, 2)]
    public void Slow_time_belongs_to_one_clip(float game, bool takesOver, float whileBoth, float afterTheFirst)
    {
        TSControllerManeger.Instance.SetTimeScaleByGame(game);
        Add(new TimeScaleTrack(), null, (new TimeScaleClip { template = { timeScale = 0.1f, isCutDownOther = true } }, 0, 0)); // Without length: nothing would end it.
        Add(new TimeScaleTrack(), null, (new TimeScaleClip { template = { timeScale = 0.5f } }, 0, 1));
        Add(new TimeScaleTrack(), null, (new TimeScaleClip { template = { timeScale = 0.2f, isCutDownOther = takesOver } }, 0.5, 1));
        // The director has to follow real time, otherwise the slowed clock would stretch the clips
        // and the step counts below would not fit.
        director.realTime = true;
        director.Play();
        // About 0.73 seconds, where both clips are active.
        host.Step(45);
        Assert.Equal(whileBoth, Clock.timeScale);
        // About 1.23 seconds: the first clip is over and the second still runs.
        host.Step(30);
        Assert.Equal(afterTheFirst, Clock.timeScale);
        // About 1.57 seconds: both are over, and the speed set by the game has to be back.
        host.Step(20);
        Assert.Equal(game, Clock.timeScale);
        errors.RemoveAll(static e => e.StartsWith("--------->", StringComparison.Ordinal));
    }

    [Fact]
    public void Heads_stay_with_what_they_looked_at_as_far_as_they_can()
    {
        Transform root = new GameObject("Hero").transform, head = new GameObject("Head").transform, eye = new GameObject("Eye").transform;
        head.SetParent(root);
        eye.SetParent(head);
        // Inactive until the speeds and bones are set, so that the component does not wake without
        // them.
        root.gameObject.SetActive(false);
        var look = root.gameObject.AddComponent<HeroLookAt>();
        (look.speed, look.speedEye) = (60, 60);
        (look.boneRoot, look.boneHead, look.boneLeftEye) = (Bone(root), Bone(head), Bone(eye));
        root.gameObject.SetActive(true);
        // The root's angles are absolute. At 10 degrees the eye alone makes up for the turn, and
        // at 20 the head takes it all. At 80 the head stops at 60 and the eye adds 20. At 120 they
        // reach 60 and 30, so the look falls 30 degrees short.
        foreach ((float turned, float headTurned, float eyeTurned) in new[] { (10f, 0f, -10f), (20, -20, 0), (80, -60, -20), (120, -60, -30) })
        {
            root.localEulerAngles = new Vector3(0, turned, 0);
            for (int i = 0; i < 3; i++)
            {
                // As an animator would, each frame.
                head.localRotation = eye.localRotation = Rotation.identity;
                host.Step();
            }
            // The head is measured against the root and the eye against the head, so the two add
            // up to the whole look. Rounding takes out small errors of the rotation.
            Assert.Equal((headTurned, eyeTurned), (MathF.Round(Vector3.SignedAngle(root.forward, head.forward, Vector3.up)), MathF.Round(Vector3.SignedAngle(head.forward, eye.forward, Vector3.up))));
        }

        static HeroBoneData Bone(Transform bone) => new() { bone = bone, forwardAxis = RotationAxis.Z };
    }

    [Fact]
    public void Faded_things_get_their_own_materials_back()
    {
        Material shared = new("Lit"), own = Body;
        // A value that is neither the 3000 used while fading nor a likely default, so that its
        // return can be recognised.
        own.renderQueue = 2100;
        var box = new GameObject("Box").AddComponent<MeshRenderer>();
        // Only the caster is bound to the track, so the box is reached as its child.
        box.transform.SetParent(caster.transform);
        box.sharedMaterial = shared;
        Add(new FadeTrack(), caster.transform, (new FadeClip(), 0, 1));
        director.Play();
        host.Step(31);
        // The box is faded through another material, as the shared one keeps its alpha of 1. The
        // card's own material is changed in place and moves to queue 3000.
        Assert.Equal((0.5f, 0.5f, 3000, 1f), (box.sharedMaterial.color.a, own.color.a, own.renderQueue, shared.color.a));
        director.Stop();
        // Stopped half way, the box holds the very same shared material again, and the card has
        // its old queue.
        Assert.Equal((shared, 2100), (box.sharedMaterial, own.renderQueue));
    }

    [Fact]
    public void Skills_play_on_cards_of_the_interface()
    {
        var assistant = new GameObject("Assistant").AddComponent<UIAssistant>();
        (assistant.director, assistant.node, assistant.audioSource) = (director, caster, assistant.gameObject.AddComponent<SoundSource>());
        var log = new List<string>();
        assistant.RegisterHandler(log.Add);
        // The target is set on purpose, because Play has to clear it: the interface has a caster
        // only.
        var attack = new ParticleAttackTrack { dest = [target] };
        TimelineTrack[] tracks = [new AnimatorTrack(), new AnimationTriggerTrack(), new SoundTrack(), new GraynessTrack(),
            new FlashTrack { bindingStamp = TrackBindingStamp.Binding_SrcArea }, new FlashTrack { bindingStamp = TrackBindingStamp.Binding_Dest }, new AudioExTrack()];
        var timeline = new Timeline { length = 0.5 };
        timeline.Add(attack);
        foreach (TimelineTrack track in tracks) timeline.Add(track);
        assistant.Play(timeline);
        // In the order of the tracks array. Tracks for a target, and AudioExTrack, are left
        // without a binding.
        Assert.Equal([animator, animator, assistant.audioSource, caster, caster, null, null], tracks.Select(director.GetBinding));
        Assert.Equal((caster, null), (attack.source, attack.dest));
        // 40 frames outlast the half second of the timeline, so the end is reported.
        host.Step(40);
        Assert.Equal(["PlayBegin", "PlayEnd"], log);
        assistant.Play(timeline);
        assistant.Stop();
        host.Step(40);
        // A stop by hand reports no end, neither at once nor later.
        Assert.Equal(["PlayBegin", "PlayEnd", "PlayBegin"], log);
    }

    [Fact]
    public void Listeners_stand_after_the_player_and_leave_nothing()
    {
        BattlePlayer player = new GameObject("Battle").AddComponent<BattlePlayer>();
        Delegate before = player.internalHandlers["OnHit"];
        var all = new List<EventCallListen>();
        // OnHit is already known to the player. OnDance is not, but its listener may add it.
        // OnSong is neither known nor added.
        foreach ((string name, bool adds) in new[] { ("OnHit", false), ("OnDance", true), ("OnSong", false) })
        {
            all.Add(new GameObject(name).AddComponent<EventCallListen>());
            (all[^1].EventName, all[^1].CheckAndAdd) = (name, adds);
        }
        // The listeners register within these frames and not when they are made, so their fields
        // can still be set above.
        host.Step(2);
        // The order counts: the player's own handler has to run before the listener.
        Assert.Equal([before.Method.Name, "OnEventHandler"], player.internalHandlers["OnHit"].GetInvocationList().Select(h => h.Method.Name));
        Assert.Equal((true, false), (player.internalHandlers.ContainsKey("OnDance"), player.internalHandlers.ContainsKey("OnSong")));
        all.ForEach(listener => DestroyNow(listener.gameObject));
        // With the listeners gone, the player's own handler is left alone, and an event that
        // existed only for a listener loses its entry.
        Assert.Equal(before, player.internalHandlers["OnHit"]);
        Assert.False(player.internalHandlers.ContainsKey("OnDance"));
    }
}
