/*
 * Runs the player's loading with Parcel episodes that count as loaded a set time after they are
 * asked for. The constructor registers two handlers, which gather the progress values and count
 * how often the end is told. Each test adds parcels, calls Load and steps the host, then checks
 * when loading ends or what becomes of parcels that are late or left behind.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests.Core;

public class LoadingTests : EngineTest
{
    readonly BattlePlayer player;
    readonly List<float> progress = new();
    int completed;

    public LoadingTests()
    {
        player = new GameObject("Battle").AddComponent<BattlePlayer>();
        player.RegisterLoadingProgressChangedHandler(progress.Add);
        player.RegisterLoadingCompleteHandler(() => completed++);
    }

    /// <summary>Loads when its time has come, or never.</summary>
    class Parcel(string path, float after) : Episode
    {
        /// <summary>
        /// Keeps IsLoaded false before Load, as the time minus this is far below any delay.
        /// </summary>
        float asked = float.MaxValue;

        public bool abandoned;
        public override void Load() => asked = Clock.time;
        public override void Unload() => abandoned = true;
        public override bool IsLoaded() => Clock.time - asked >= after;
        public override void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);
        public override string GetResourceName() => path;
    }

    [Fact]
    public void Progress_grows_to_one_and_the_end_is_told_once()
    {
        player.episodes.AddRange([new Parcel("one", 0), new Parcel("two", 0.5f), new Parcel("three", 1)]);
        player.Load();
        host.Step(100);
        // Taken from the player's own count of tasks, so the test holds if there are more than the
        // three parcels.
        float one = 1f / player.loadingTask.Count;
        Assert.Equal([0, one, one], progress[..3]);
        Assert.Equal(progress.Order(), progress);
        Assert.Equal(1, progress[^1]);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void A_battle_plays_without_what_never_arrives()
    {
        var slow = new Parcel("slow", 25);
        var lost = new Parcel("lost", float.MaxValue);
        player.episodes.AddRange([slow, lost]);
        player.Load();
        // 50 s in, the slow one came 25 s ago. A limit counted from the start would be over, since
        // 31 s are enough below, so the wait counts from the last arrival.
        host.Step(50 * 60);
        Assert.Equal(0, completed); // The slow one has shown that things still come.
        host.Step(10 * 60);
        Assert.Equal(1, completed);
        Assert.True(lost.abandoned && !slow.abandoned);
        Expect("'lost'");

        BattleSceneLoader.isSceneLoadedHandle = () => throw new InvalidOperationException("a fault of the scene");
        player.episodes.Clear();
        player.Load();
        host.Step(31 * 60);
        Assert.Equal(2, completed);
        Assert.NotEqual(0, errors.RemoveAll(e => e.Contains("a fault of the scene")));
        Expect("scene");
    }

    [Fact]
    public void A_player_that_is_closed_while_it_loads_takes_nothing_more()
    {
        var (quick, late) = (new Parcel("quick", 0), new Parcel("late", 1));
        player.episodes.AddRange([quick, late]);
        player.Load();
        host.Step(10);
        Objects.Destroy(player.gameObject);
        host.Step(2);
        // Only what had not arrived yet is unloaded.
        Assert.True(late.abandoned && !quick.abandoned);
    }

    [Fact]
    public void Loading_that_is_cleared_or_begun_anew_ends_without_a_word()
    {
        player.episodes.Add(new Parcel("one", 1));
        player.Load();
        host.Step(10);
        // The first run is dropped here; if it went on beside the new one, the end would be told
        // twice.
        player.Load();
        host.Step(200);
        Assert.Equal(1, completed);
        player.Load();
        host.Step(10);
        player.ClearBattle();
        host.Step(200);
        Assert.Equal(1, completed);
    }
}
