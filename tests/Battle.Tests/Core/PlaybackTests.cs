/*
 * Plays TestEpisodes, which write into the shared log when they begin, end or are stopped, and
 * compares that log with the expected course of a battle. Battle events land in the same log, so
 * one string shows the order of both. Add puts an episode into one of the player's lists: prelude,
 * episodes or postlude. Play starts the course, host.Step drives it frame by frame, and Log hands
 * out the text and empties it, so a check sees only what is new.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests.Core;

public class PlaybackTests : EngineTest
{
    readonly BattlePlayer player;
    readonly List<string> log = new();

    public PlaybackTests()
    {
        player = new GameObject("Battle").AddComponent<BattlePlayer>();
        // Added before any test adds its own, so it is called first and has written the event down
        // when a later listener throws.
        BattleEvent.OnBattleEvent += log.Add;
    }

    TestEpisode Add(List<Episode> list, string name, int frames = 0)
    {
        var made = new TestEpisode(name, frames, log) { player = player };
        list.Add(made);
        return made;
    }

    /// <summary>What was written down since the last call.</summary>
    string Log()
    {
        string all = string.Join(", ", log);
        log.Clear();
        return all;
    }

    [Fact]
    public void Episodes_follow_one_another_and_short_ones_share_a_frame()
    {
        Add(player.prelude, "curtain", 1);
        Add(player.episodes, "a");
        Add(player.episodes, "b", 1);
        Add(player.episodes, "c");
        Add(player.postlude, "bow", 1);

        player.Play();
        Assert.Equal("BattleBegin, curtain", Log());
        host.Step(1);
        // The curtain's one frame is over; a lasts none, so it begins and ends in this frame and b
        // still begins.
        Assert.Equal("curtain done, a, a done, b", Log());
        host.Step(1);
        Assert.Equal("b done, c, c done, bow", Log());
        host.Step(1);
        Assert.Equal("BattleEnd", Log());
        Assert.Null(player.GetPlayingEpisode());
    }

    [Fact]
    public void A_battle_loads_and_ends_though_who_is_told_fails()
    {
        BattleEvent.OnBattleEvent += told => throw new InvalidOperationException("a fault at " + told);
        BattleEvent.OnLoadingProgressChanged = _ => throw new InvalidOperationException("a fault while loading");
        // The end of loading starts the battle, so Load alone leads through to BattleEnd.
        BattleEvent.OnLoadingCompleted = player.Play;
        int asked = 0;
        BattleSceneLoader.isSceneLoadedHandle = () => asked++ > 0 ? true : throw new InvalidOperationException("a fault while loading");
        player.SetupContainer(() => throw new InvalidOperationException("a fault of the first act"));
        Add(player.episodes, "fight", 1);
        player.Load();
        host.Step(20);
        Assert.Equal("BattleBegin, fight, fight done, BattleEnd", Log());
        Expect("a fault at BattleBegin");
        Expect("a fault of the first act");
        Expect("a fault at BattleEnd");
        errors.RemoveAll(e => e.Contains("a fault while loading"));
    }

    [Fact]
    public void The_next_episode_begins_early_when_the_playing_one_says_so()
    {
        TestEpisode first = Add(player.episodes, "first", 50);
        TestEpisode last = Add(player.episodes, "last", 50);
        first.letsNextBegin = last.letsNextBegin = true;

        player.Play();
        player.OnEventEpisode("OnNext", "", last, null); // Not the one that plays.
        host.Step(1);
        Assert.Equal("BattleBegin, first", Log());
        player.OnEventEpisode("OnNext", "", first, null);
        host.Step(1);
        Assert.Equal("first done, last", Log());
        // Nothing comes after the last one, so its sign changes nothing and it plays on.
        player.OnEventEpisode("OnNext", "", last, null);
        host.Step(5);
        Assert.Equal("", Log());
    }

    [Fact]
    public void Stop_and_skip_end_the_battle_once_it_was_played()
    {
        Add(player.episodes, "fight", 100);
        Add(player.postlude, "bow");
        player.Stop();
        Assert.Equal("", Log());

        player.Play();
        player.Stop();
        Assert.Equal("BattleBegin, fight, fight stopped, BattleSkip", Log());

        player.Play();
        // Unlike Stop, skipping still plays the postlude and tells BattleEnd instead of
        // BattleSkip.
        player.SkipToPostlude();
        host.Step(200);
        Assert.Equal("BattleBegin, fight, fight stopped, bow, BattleEnd", Log());
    }

    [Fact]
    public void A_replay_makes_the_same_draws()
    {
        player.InitializeRandom(7);
        player.RandomRange(0, 100); // As loading does.
        // One draw has been made by now, so a replay must go back to this state and not to the
        // seed.
        player.random.SavePlayState();
        Add(player.episodes, "fight", 1).onPlay = () => log.Add(player.RandomRange(0, 1000000).ToString());
        // Long enough to be still playing when Replay comes after three frames.
        Add(player.postlude, "bow", 100);

        player.Play();
        host.Step(3);
        string first = Log();
        player.Replay();
        host.Step(3);
        // What might still play of the first time is ended.
        Assert.Equal("fight stopped, bow stopped, " + first, Log());
    }

    [Theory]
    [InlineData("clear", "")]
    [InlineData("stop", "BattleSkip")]
    [InlineData("skip", "BattleEnd")]
    public void Scripts_may_end_the_battle_from_inside_an_episode(string how, string told)
    {
        Add(player.episodes, "a").onPlay = () =>
        {
            // Leaves only what is told after this point; had b begun, its name would be in the log
            // too.
            log.Clear();
            if (how == "clear") player.ClearBattle();
            else if (how == "stop") player.Stop();
            else player.SkipToPostlude();
        };
        Add(player.episodes, "b");
        player.Play();
        host.Step(5);
        log.RemoveAll(line => line.EndsWith("stopped"));
        Assert.Equal(told, Log());
    }

    [Fact]
    public void Closing_a_player_ends_what_plays_and_drops_the_listeners()
    {
        Add(player.episodes, "fight", 100);
        player.Play();
        Log();
        Objects.Destroy(player.gameObject);
        host.Step(3);
        Assert.Equal("fight stopped", Log());
        Assert.True(BattlePlayer.Instance == null);
        Assert.Null(BattleEvent.OnBattleEvent);
    }

    [Fact]
    public void The_timing_table_tells_when_an_entry_of_the_report_plays()
    {
        Add(player.prelude, "", 2);
        // The numbers count as seconds here. With prelude and postlude they add up to 2 + 2 + 0 +
        // 3 + 1 = 8; entry 10 plays from 2 to 4 and entry 12 from 4 to 7.
        foreach ((int index, int seconds) in new[] { (10, 2), (11, 0), (12, 3) }) Add(player.episodes, "", seconds).reportIndex = index;
        Add(player.postlude, "", 1);
        player.battleStageType = 4;
        player.ExecuteBattleDuration();

        Assert.Equal(8, player.GetBattlePredictTime(4));
        // Index 40, past the last, gets the start of 12. Entry 11 lasts no time and 5 does not
        // exist, and both give 0.
        Assert.Equal([4, 0, 4, 0], new[] { 12, 11, 40, 5 }.Select(index => player.GetTimeByTargetReportIndex(4, index)));
        // A start belongs to its entry and an end does not: 4 is already 12, and 7 is the
        // postlude, which gives 0.
        Assert.Equal([0, 10, 12, 0], new[] { 1.9, 2, 4, 7 }.Select(time => player.GetReportIndexByTime(4, time)));
        Assert.Equal(0, player.GetReportIndexByTime(1, 3));
        player.ClearMultipleBattleDatas();
        Assert.Equal(0, player.GetBattlePredictTime(4));
    }
}
