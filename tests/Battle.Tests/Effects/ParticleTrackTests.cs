/*
 * Exercises three kinds of timeline track that show particles: attack, spawn and play. The
 * constructor builds a template called Flame and a director on a Caster whose timeline is still
 * empty. A test adds its track and clip to that timeline, binds the track and only then plays;
 * host.Step moves the frames on. Results of the attack and spawn tracks are read by searching the
 * scene for clones of the template, and as targets differ in x, an effect's x tells where it was
 * put.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public sealed class ParticleTrackTests : EffectTest
{
    readonly GameObject template;
    readonly TimelineDirector director;
    readonly Timeline timeline;

    public ParticleTrackTests()
    {
        template = new GameObject("Flame");
        timeline = new Timeline();
        template.AddComponent<TimelineDirector>().timeline = new Timeline { length = 5 };
        template.AddComponent<SkillEffectConfig>().destEffects = [new() { m_Effect = Part("hit", template) }];
        director = new GameObject("Caster").AddComponent<TimelineDirector>();
        director.timeline = timeline;
    }

    /// <summary>
    /// The template is named Flame without the suffix, so it is not counted itself. Sorting by
    /// instance id gives the joined strings a fixed order.
    /// </summary>
    static SkillEffectConfig[] Effects() => FindObjects<SkillEffectConfig>().Where(e => e.name == "Flame(Clone)").OrderBy(e => e.instanceId).ToArray();
    static string Places() => string.Join(" ", Effects().Select(e => e.destEffects[0].m_Effect.transform.position.x));

    (ParticleAttackTrack track, ParticleAttackBehaviour behaviour) Attack(BattleActorNode source, params BattleActorNode[] dest)
    {
        ParticleAttackTrack track = timeline.Add(new ParticleAttackTrack { source = source, dest = dest.ToList() });
        var clip = new ParticleAttackClip();
        clip.template.prefab = template;
        track.Add(clip, 0, 1);
        director.SetBinding(track, director.transform);
        return (track, clip.template);
    }

    [Fact]
    public void Each_target_gets_an_effect_and_the_stop_takes_all_away()
    {
        (_, ParticleAttackBehaviour behaviour) = Attack(Node(0, 0, 0), Node(1, 0, 5), Node(2, 0, 5), Node(3, 0, 5));
        behaviour.IsFlyEffectNeedReverse = true;
        director.Play();
        host.Step(2);
        Assert.Equal("1 2 3", Places());
        // The flag on the behaviour does not reach all effects alike: of three targets only the
        // second one's effect is reversed.
        Assert.Equal([false, true, false], Effects().Select(e => e.flyEffectNeedReverse));
        director.Stop();
        host.Step();
        Assert.Empty(Effects());
    }

    /// <summary>
    /// The leap is an index into rootSources, whose nodes stand at x = 1 to 4: leap 2 gives the
    /// node at 3. Leap 0 and leap 4, which is past the end, fall back to the track's own target at
    /// 9.
    /// </summary>
    [Theory]
    [InlineData(2, "3")]
    [InlineData(0, "9")]
    [InlineData(4, "9")]
    public void A_chain_leaps_from_one_to_the_next(int leap, string at)
    {
        (ParticleAttackTrack track, ParticleAttackBehaviour behaviour) = Attack(Node(0, 0, 0), Node(9, 0, 5));
        (behaviour.skillType, behaviour.hitIndexRound) = (SkillHitType.LightChainSkill, leap);
        track.rootSources = [Node(1, 0, 0), Node(2, 0, 0), Node(3, 0, 0), Node(4, 0, 0)];
        director.Play();
        host.Step(2);
        Assert.Equal(at, Places());
    }

    /// <summary>
    /// Nothing is asserted here: the test passes if the steps and the stop get through without an
    /// exception after the caster's card, and then the target, are destroyed in mid-play.
    /// </summary>
    [Fact]
    public void A_move_stands_the_loss_of_its_card()
    {
        BattleActorNode source = Node(0, 0, 0), dest = Node(0, 0, 5);
        (_, ParticleAttackBehaviour behaviour) = Attack(source, dest);
        behaviour.isOpenMove = true;
        source.card.actConfig = new ActingConfig { ActingNode = source };
        director.Play();
        host.Step(2);
        DestroyNow(source.card.gameObject);
        host.Step(2);
        DestroyNow(dest.gameObject);
        host.Step(2);
        director.Stop();
    }

    [Fact]
    public void Effects_arise_on_the_bound_actor_or_on_several_but_never_on_those_of_the_last_skill()
    {
        var track = new ParticleSpawnTrack { parents = [Node(1, 0, 0).transform, null, Node(2, 0, 0).transform] };
        timeline.Add(track);
        var clip = new ParticleSpawnClip();
        (clip.template.prefab, clip.template.offset) = (template, new Vector3(0, 1, 0));
        track.Add(clip, 0, 1);
        var found = new List<string>();
        // The order of the passes matters. Without a bound actor the first pass uses the parents
        // and skips the null among them; the last pass has the same null binding but must show
        // nothing.
        foreach (Transform bound in new[] { null, Node(5, 0, 0).transform, null })
        {
            director.SetBinding(track, bound);
            director.Play();
            host.Step(2);
            found.Add(string.Join(" ", Effects().Select(e => e.transform.position.x)));
            director.Stop();
            host.Step();
        }
        Assert.Equal(["1 2", "5", ""], found);
    }

    [Fact]
    public void Particles_of_the_scene_show_by_the_time_of_their_clip()
    {
        ParticleSystem particles = new GameObject("Particles").AddComponent<ParticleSystem>();
        particles.rate = 100;
        ParticlePlayTrack track = timeline.Add(new ParticlePlayTrack());
        track.Add(new ParticlePlayClip(), 0, 1);
        director.SetBinding(track, particles);
        director.Play();
        // At 100 particles a second, half a second gives about 50 and a tenth about 10, which lies
        // between 5 and 50 - 30. Jumping back must therefore lower the count, and jumping to 0.5
        // must restore it exactly.
        host.Step(31);
        int half = particles.particleCount;
        director.time = 0.1;
        host.Step();
        Assert.InRange(particles.particleCount, 5, half - 30);
        director.time = 0.5;
        host.Step();
        Assert.Equal(half, particles.particleCount);
        // From 0.5, 40 more frames pass the clip's end at 1.
        host.Step(40);
        Assert.False(particles.gameObject.activeSelf);
    }
}
