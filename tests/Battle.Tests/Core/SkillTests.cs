/*
 * Plays skills whose timelines are made in code, and checks when their hits, signs and reactions
 * come. The constructor sets up three actors by hand, Events makes a timeline, and Skill begins a
 * skill and hangs a TestEpisode on each hit. A timeline event reaches the player, which answers
 * it: OnHit plays what hangs on that hit, and OnNext lets the next skill begin. Hits, battle
 * events and script callbacks write into one log, in the order they come. Timeline times are in
 * seconds, while host.Step counts frames, 60 to the second.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests.Core;

/// <summary>Skills on a bare stage: places with directors, and no models.</summary>
public class SkillTests : EngineTest
{
    const uint Hero = 1, Friend = 2, Foe = 7;

    readonly BattlePlayer player;
    readonly List<string> log = new();

    public SkillTests()
    {
        player = new GameObject("Battle", typeof(BattlePlayer), typeof(BattleAssistant)).GetComponent<BattlePlayer>();
        BattleEvent.OnBattleEvent += log.Add;
        BattleEvent.OnBattleLuaCallBack += (text, _) => log.Add(text);
        foreach (uint id in new[] { Hero, Friend, Foe })
        {
            player.RegisterActor(id, (int)id - 1, "none");
            Role role = player.roles[id];
            // Wired by hand and marked as loaded, so skills can play without Load or a model.
            role.node = new GameObject("Place " + id, typeof(TimelineDirector), typeof(BattleActorNode)).GetComponent<BattleActorNode>();
            role.node.role = role;
            role.director = role.node.GetComponent<TimelineDirector>();
            role.loadingState = LoadingState.Loaded;
        }
    }

    /// <summary>A timeline of events: name, parameter, seconds, hit.</summary>
    static Timeline Events(double length, params (string name, string param, double at, int segment)[] events)
    {
        var timeline = new Timeline { length = length };
        // The hit number belongs to the track, so each event gets a track of its own.
        foreach ((string name, string param, double at, int segment) in events)
            timeline.Add(new EventTrack { segment = segment }).Add(new EventClip { template = { eventName = name, param = param } }, at, 0);
        return timeline;
    }

    /// <summary>A skill of so many hits, each of which tells its name.</summary>
    EpisodeAction Skill(uint caster, Timeline timeline, int hits, string name = "")
    {
        // The targets come with the hits, so a skill of no hits has none. The skill is not ended,
        // which lets a test append more to it.
        player.BeginSkill(caster, null, 0);
        var skill = (EpisodeAction)player.currentAction;
        skill.skill = timeline;
        for (int i = 0; i < hits; i++)
        {
            player.AppendSegmentTarget([Foe]);
            skill.AppendSubEpisode(new TestEpisode(name + "hit " + i, 0, log), i);
        }
        return skill;
    }

    string Log()
    {
        string all = string.Join(", ", log.Where(line => !line.EndsWith("stopped")));
        log.Clear();
        return all;
    }

    [Fact]
    public void Hits_land_in_time_and_the_next_skill_begins_at_its_sign()
    {
        // The first skill hits at 0.25 and 1 s. The second begins at the sign at 0.5 s, so its hit
        // comes at 0.75 s, between the two.
        Timeline slash = Events(2, ("OnHit", "0", 0.25, 0), ("OnNext", "", 0.5, 0), ("OnHit", "1", 1, 1));
        Skill(Hero, slash, 2, "first ");
        Skill(Friend, slash, 1, "second ");
        player.Play();
        host.Step(40);
        Assert.Equal("BattleBegin, first hit 0", Log());
        host.Step(15);
        Assert.Equal("second hit 0", Log());
        host.Step(180);
        // Its second hit is a track that the second skill does not have, though both play the same timeline.
        Assert.Equal("first hit 1, BattleEnd", Log());
    }

    [Fact]
    public void Hits_land_though_a_function_that_hears_of_them_fails()
    {
        // Put in front of the real handler: in a plain call of both, its exception would keep the
        // hit from landing.
        player.internalHandlers["OnHit"] = ((_, _, _) => throw new InvalidOperationException("a fault of the script")) + player.internalHandlers["OnHit"];
        Timeline slash = Events(2, ("OnHit", "0", 0.25, 0), ("OnHit", "1", 1, 0));
        EpisodeAction skill = Skill(Hero, slash, 2), death = new() { player = player, caster = Foe };
        death.SetSkillProperty("die", 1);
        BattleEvent.OnRoleDeadInfo = _ => throw new InvalidOperationException("a fault at a death");
        skill.AppendViceEpisode(death);
        skill.AppendViceEpisode(new TestEpisode("beside it", 0, log));
        player.Play();
        host.Step(130);
        Assert.Equal("BattleBegin, beside it, hit 0, hit 1, BattleEnd", Log());
        Expect("a fault at a death");
        Expect("a fault of the script");
        Expect("a fault of the script");
    }

    [Fact]
    public void A_sign_of_a_skill_that_is_cut_off_does_not_start_the_one_after_the_next()
    {
        // The sign at 0.25 s starts the second skill while the one at 2 s is still to come.
        Skill(Hero, Events(3, ("OnNext", "", 0.25, 0), ("OnNext", "", 2, 0)), 1);
        Skill(Hero, Events(2, ("OnHit", "", 0, 0)), 1, "second ");
        Skill(Friend, Events(2, ("OnHit", "", 0, 0)), 1, "third ");
        player.Play();
        host.Step(60);
        // After 1 s the second skill, which is 2 s long and gives no sign, still plays. Only the
        // left-over sign of the first could have begun the third by now.
        Assert.Equal("BattleBegin, second hit 0", Log());
    }

    [Theory]
    [InlineData(Hero, false, 2)]
    [InlineData(Hero, true, 1)]
    [InlineData(Friend, false, 1)]
    public void A_caster_goes_on_with_his_skill_before_the_next(uint next, bool interrupts, int playing)
    {
        EpisodeAction skill = Skill(Hero, Events(2, ("OnNext", "", 0.5, 0)), 0);
        EpisodeAction following = Skill(next, Events(2), 0);
        player.EnableInterruptSkillBySelf = interrupts;
        // A playing of 1 means the next may begin early. Only the same caster without interruption
        // has to wait.
        Assert.Equal(playing == 1, skill.ValidateEarlyPlay(following));
        // The sign at 0.5 s sets the length, not the timeline's 2 s.
        Assert.Equal(0.5, skill.GetDuration());
    }

    [Fact]
    public void Stopping_delivers_the_hits_that_are_still_to_come_but_clearing_does_not()
    {
        Timeline slash = Events(3, ("OnHit", "", 2, 0), ("OnLuaCallback", "shake", 2, 0));
        Skill(Hero, slash, 1);
        player.Play();
        host.Step(30);
        player.Stop();
        // Half a second in, both events at 2 s are still due, and Stop delivers them before
        // BattleSkip. The callback text is the parameter, the caster's id and the target's id.
        Assert.Equal("BattleBegin, hit 0, shake#1#7, BattleSkip", Log());

        player.Replay();
        host.Step(30);
        player.Replay();
        host.Step(30);
        Assert.DoesNotContain("hit 0", Log()); // Those of the first playback must not land in the second.
        player.ClearBattle();
        host.Step(200);
        Assert.Equal("", Log());
    }

    [Fact]
    public void A_busy_target_reacts_only_to_its_death()
    {
        Timeline slash = Events(1, ("OnHit", "0", 0.1, 0), ("OnHit", "1", 0.2, 1));
        EpisodeAction skill = Skill(Hero, slash, 2);
        // Belongs to hit 0, and the death below to hit 1, as the skill is still open.
        player.AppendAction(Foe, null, 0).skill = Events(1, ("OnLuaCallback", "hurt", 0, 0));
        EpisodeAction death = player.AppendAction(Foe, null, 1);
        death.skill = Events(1, ("OnLuaCallback", "dying", 0, 0), ("OnDie", "", 0.1, 0));
        death.SetSkillProperty("die", 1);

        Role foe = player.roles[Foe];
        foe.PlayDirector(new EpisodeAction { skill = Events(9) }, SkillType.Unknown, null);
        skill.Play(true);
        host.Step(30);
        // The hurt is missing, the death is not. It starts at 0.2 s and its OnDie comes 0.1 s
        // later, within the 30 frames.
        Assert.Equal("hit 0, hit 1, dying#7", Log());
        Assert.True(foe.IsDead());
        foe.NotifyRevive();
        Assert.False(foe.IsDead());
    }

    [Fact]
    public void A_skill_without_body_or_targets_leaves_those_of_its_last_use_alone()
    {
        (Role hero, Role foe) = (player.roles[Hero], player.roles[Foe]);
        hero.node.card = new GameObject("Hero", typeof(Animator), typeof(Card)).GetComponent<Card>();
        var timeline = new Timeline { length = 1 };
        var (flash, swing) = (new FlashClip(), new AnimationTriggerClip());
        timeline.Add(new FlashTrack { bindingStamp = TrackBindingStamp.Binding_Dest }).Add(flash, 0.5, 0);
        timeline.Add(new AnimationTriggerTrack()).Add(swing, 0.5, 0);

        // The three skills share one timeline and so the same clips, which still hold the nodes,
        // targets and animator of the use before.
        Skill(Hero, timeline, 1).Play(true);
        Assert.Equal([foe.node], flash.nodes);
        Assert.Equal([foe.node], swing.dests);
        Skill(Hero, timeline, 0).Play(true);
        Assert.Empty(flash.nodes);
        Assert.Equal((hero.node.card.animator, null), (swing.animator, swing.dests));
        Skill(Friend, timeline, 0).Play(true);
        Assert.Null(swing.animator);
        player.roles[Friend].StopAllDirector();
        errors.Clear(); // Who has no body can't swing, and says so.
    }

    [Fact]
    public void Events_with_wrong_numbers_do_no_harm()
    {
        EpisodeAction skill = Skill(Hero, Events(1), 1);
        skill.Play(true);
        // With a single hit, -1 and 5 point at nothing and are passed over without a throw, which
        // leaves three hits.
        foreach (string number in new[] { "-1", "5", "x", "", null })
        {
            player.OnEventEpisode("OnHit", number, skill, null);
            player.OnEventEpisode("OnRevive", number, skill, null);
        }
        player.OnEventEpisode("OnSomething", "", skill, null);
        player.OnEventEpisode("OnHit", "0", null, null);
        Assert.Equal("hit 0, hit 0, hit 0", Log()); // What is no number means the first.
    }
}
