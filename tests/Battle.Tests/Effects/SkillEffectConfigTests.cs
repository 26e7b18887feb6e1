/*
 * Checks which parts of a skill effect are shown for which target, and how they are placed,
 * stretched and put back. A test fills the lists of the configuration while the effect is inactive
 * and then activates it. From there the order is Initialize, which picks the parts for a target
 * index, then Tweak, which places them between the nodes, and Reset before the effect is used
 * again. Two tests go through the cycle twice, because what is left from one use would spoil the
 * next.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public sealed class SkillEffectConfigTests : EffectTest
{
    readonly GameObject effect;
    readonly SkillEffectConfig config;

    public SkillEffectConfigTests()
    {
        effect = new GameObject("Effect");
        effect.SetActive(false); // So that the configuration wakes with all its parts.
        config = effect.AddComponent<SkillEffectConfig>();
    }

    /// <summary>
    /// Lists direct children only, in the order in which they were added, so the expected strings
    /// follow the order of the Part calls.
    /// </summary>
    string Shown() => string.Join(" ", effect.transform.Cast<Transform>().Where(t => t.gameObject.activeSelf).Select(t => t.name));

    /// <summary>
    /// Source effects are picked by target index: target 0 gets "first", target 1 meets the null
    /// entry and gets none, target 2 gets "third". The "row" part is for a range and not for a
    /// single target, so it appears for target 0 alone, as body and flying parts do.
    /// </summary>
    [Fact]
    public void The_first_target_gets_all_parts_and_others_only_what_is_for_each()
    {
        config.bodyEffects = [new() { m_Effect = Part("body", effect) }];
        config.sourceEffects = [new() { m_Effect = Part("first", effect) }, null, new() { m_Effect = Part("third", effect) }];
        config.destEffects = [new() { m_Effect = Part("hit", effect) }, new() { m_Effect = Part("row", effect), CreatePoint = PointEffectNode.RangeType.Row }];
        config.flyEffects = [new() { m_Effect = Part("beam", effect), NeedClone = false }];
        effect.SetActive(true);
        var shown = new List<string>();
        for (int target = 0; target < 4; target++)
        {
            // All parts are switched on again before each pass, so a part that is missing from the
            // result was hidden by Initialize and not by the pass before.
            foreach (Transform part in effect.transform) part.gameObject.SetActive(true);
            config.Initialize(target, null);
            shown.Add(Shown());
        }
        Assert.Equal(["body first hit row beam", "hit", "third hit", "hit"], shown);
        // The last target was 3, one past the three source entries; the expected message names
        // both numbers.
        config.Tweak(Node(0, 0, 0), Node(0, 0, 5));
        Expect("Source is not compare to the hitIndex，Length=3，hit=3");
    }

    /// <summary>
    /// The four cases cover a target straight ahead, one behind the caster, and one at an angle
    /// with the part flying either way.
    /// </summary>
    [Theory]
    [InlineData(0, 8, false)]
    [InlineData(0, -8, false)]
    [InlineData(6, 3, false)]
    [InlineData(6, 3, true)]
    public void A_flying_part_reaches_from_the_caster_to_the_target(float x, float z, bool backwards)
    {
        GameObject beam = Part("beam", effect);
        beam.transform.localPosition = new Vector3(0, 0, 1);
        // Tail and tip sit exactly on sourcePoint and destPoint, 4 apart, so their positions show
        // where the ends of the beam land. A target 8 away needs the beam at twice its length.
        GameObject tip = Part("tip", beam), tail = Part("tail", beam);
        (tail.transform.position, tip.transform.position) = (new Vector3(0, 0, 1), new Vector3(0, 0, 5));
        config.flyEffects = [new() { m_Effect = beam, sourcePoint = new(0, 0, 1), destPoint = new(0, 0, 5), flipFlying = backwards }];
        config.destEffects = [new() { m_Effect = Part("hit", effect) }];
        effect.SetActive(true);
        config.Initialize(0, null);
        config.Tweak(Node(1, 0, 1), Node(1 + x, 0, 1 + z));
        Near(new Vector3(1, 0, 1), (backwards ? tip : tail).transform.position);
        Near(new Vector3(1 + x, 0, 1 + z), (backwards ? tail : tip).transform.position);

        // Reset has to undo both the move and the stretch, or the next use would start from a beam
        // already lengthened.
        config.Reset();
        Near(new Vector3(0, 0, 1), beam.transform.localPosition);
        Assert.Equal(1, beam.transform.localScale.z);
    }

    [Fact]
    public void An_offset_is_mirrored_each_time_anew_for_casters_that_stand_further_away()
    {
        GameObject start = Part("start", effect);
        config.sourceEffects = [new() { m_Effect = start, offset = new(0, 1, 2), flipBySide = true }];
        effect.SetActive(true);
        for (int use = 0; use < 2; use++)
        {
            config.Initialize(0, null);
            config.Tweak(Node(0, 0, 5), Node(0, 0, 0));
            // The caster is at z = 5, beyond the target at 0, so the offset's z of 2 counts
            // backwards: 5 - 2 = 3. If the second use mirrored the already mirrored offset, it
            // would end at 5 + 2 = 7.
            Near(new Vector3(0, 1, 3), start.transform.position);
            Assert.Equal(180, start.transform.localEulerAngles.y, 1f);
        }
    }

    [Fact]
    public void The_timeline_leaves_hidden_parts_alone_and_gets_them_back()
    {
        GameObject first = Part("first", effect), hit = Part("hit", effect);
        config.sourceEffects = [new() { m_Effect = first }];
        config.destEffects = [new() { m_Effect = hit }];
        var timeline = new Timeline();
        ControlTrack track = timeline.Add(new ControlTrack());
        foreach (string name in new[] { "first", "hit" }) track.Add(new ControlTrackClip { source = new() { name = name } }, 0, 1);
        var director = effect.AddComponent<TimelineDirector>();
        (director.timeline, director.playOnStart) = (timeline, false);
        director.SetReference("first", first);
        director.SetReference("hit", hit);
        effect.SetActive(true);

        // Target 1 comes first on purpose: "first" is hidden for it although the timeline has a
        // clip for that part, and the following use for target 0 must have it under control again.
        foreach ((int target, string wanted) in new[] { (1, "hit"), (0, "first hit") })
        {
            config.Initialize(target, null);
            director.Play();
            host.Step(3);
            Assert.Equal(wanted, Shown());
            director.Stop();
            config.Reset();
        }
    }

    [Fact]
    public void Body_parts_follow_the_actor()
    {
        GameObject body = Part("body", effect), start = Part("start", effect);
        config.bodyEffects = [new() { m_Effect = body }];
        config.sourceEffects = [new() { m_Effect = start }];
        effect.SetActive(true);
        BattleActorNode node = Node(2, 0, 0);
        config.Initialize(0, node);
        config.Tweak((ActorNodeBase)node);
        // The node stands at x = 2, yet the body part is still at the origin: it takes over the
        // actor's position when a frame passes, not in Tweak. The source part stays where it is.
        Near(Vector3.zero, body.transform.position);
        node.transform.position = new Vector3(0, 3, 0);
        host.Step();
        Near(new Vector3(0, 3, 0), body.transform.position);
        Near(Vector3.zero, start.transform.position);
        // With the actor's card gone, the last step only has to pass without an exception.
        DestroyNow(node.card.gameObject);
        host.Step();
    }
}
