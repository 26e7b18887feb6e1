/*
 * Plays single kinds of episodes, a round, two halts, a winning streak and a text of many hits,
 * and checks when they play and when they are over. The first two tests get theirs from the
 * player's setup calls through currentAction, the others make them directly. Where an episode
 * waits, host.Step moves time on.
 */
using Engine;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;

namespace Battle.Tests.Core;

public class EpisodeKindTests : EngineTest
{
    readonly BattlePlayer player = new GameObject("Battle").AddComponent<BattlePlayer>();

    [Fact]
    public void A_round_lasts_its_time_once_it_held_something()
    {
        player.RoundStart(1, 1, 0.2f);
        Episode round = player.currentAction;
        round.Play(true);
        Assert.False(round.IsPlaying());
        Assert.Equal(0, round.GetDuration());

        player.AppendCountDamage(2, 1, 30, 0);
        long counted = 0;
        BattleEvent.OnBattleHpChange = (damage, _, _) => counted += damage;
        round.Play(true);
        Assert.Equal((30, 1, 0.2f), (counted, player.CurrentRound, (float)round.GetDuration()));
        int frames = 0;
        // 0.2 s at 60 frames a second is 12 frames, with one to spare on either side.
        for (; round.IsPlaying(); frames++) host.Step(1);
        Assert.InRange(frames, 11, 13);
    }

    [Fact]
    public void A_halt_over_nobody_does_not_halt_and_one_that_was_cleared_forgets_its_question()
    {
        player.SetupSuspend(5, "mask");
        Episode nobody = player.currentAction;
        nobody.Play(true);
        Assert.False(nobody.IsPlaying());
        Expect("id == 5");

        int asked = 0;
        player.SetupSuspendNew(5, "mask", () => ++asked < 3);
        var halt = (EpisodeSuspendNew)player.currentAction;
        halt.Play(true);
        Expect("id == 5");
        // The question answers true for 1 and 2 and false for 3, so the third look ends the halt.
        Assert.True(halt.IsPlaying() && halt.IsPlaying() && !halt.IsPlaying());
        halt.SuspendHandler = () => throw new InvalidOperationException("a fault of the question");
        Assert.False(halt.IsPlaying());
        Expect("a fault of the question");
        // The second function is asked too: its true holds the halt although the question still
        // throws.
        halt.RegisterSuspendEndHandler(() => true);
        Assert.True(halt.IsPlaying());
        Expect("a fault of the question");
        halt.Clear();
        halt.Play(true);
        Assert.False(halt.IsPlaying());
        Assert.Equal(3, asked);
        errors.Clear();
    }

    [Fact]
    public void A_streak_that_still_waits_does_not_show_after_the_end()
    {
        GameObjectPool.Initialize();
        player.hub = new GameObject("Stage").AddComponent<BattleComponentHub>();
        player.RegisterActor(1, 0, "hero");
        player.roles[1].node = new GameObject("Place").AddComponent<BattleActorNode>();
        var streak = new EpisodeWinningStreak { player = player, caster = 1, delayTime = 0.5f, prefab = new GameObject("Streak", typeof(ParticleSystem)) };
        // The stopped run comes first, while particle is still null. The wait of 0.5 s is 30
        // frames: Stop comes at 10, and at 32 only the other run has its particle.
        foreach (bool isStopped in new[] { true, false })
        {
            streak.Play(false);
            host.Step(10);
            if (isStopped) streak.Stop();
            host.Step(22);
            Assert.Equal(isStopped, streak.particle == null);
        }
        errors.Clear(); // This stage has no bars.
    }

    [Fact]
    public void A_text_of_many_hits_begins_anew_with_its_skill()
    {
        var text = new EpisodeMultiSegmentFloatText { player = player };
        // Hit 2 is the first to be set, so hits 0 and 1 are filled in with empty ones whose caster
        // is 0.
        text.AppendSegment(new() { caster = 9 }, 2);
        Assert.Equal([0u, 0u, 9u], text.mutiSegmentInfo.Select(hit => hit.caster));
        // Three plays use up hits 0 to 2; the fourth reaches 3 of 3 and only warns.
        for (int i = 0; i < 4; i++) text.Play(false);
        Assert.Contains(warnings, w => w.Contains("3,total:3", StringComparison.Ordinal));
        text.Restart();
        Assert.Equal(-1, text.curSegmentIdx);
        errors.Clear(); // Nobody of them is there.
    }
}
