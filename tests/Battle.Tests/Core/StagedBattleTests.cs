/*
 * Plays the sample battles on the stage prefab and checks that they repeat frame for frame, can be
 * cut off midway and leave no objects or memory behind. The constructor loads the player and
 * attaches the log; Fill lets a Lua script set up a battle in that player, loads it and starts it,
 * and Watch steps the host while it answers in place of a user. Watch drains the shared log into
 * its result and gathers in tracks the track types it saw playing, which the long test checks at
 * its end. The other two tests open a battle through battle_show, which brings a second player
 * beside the one made here.
 */
using Engine;
using Ostrel.Base;
using Ostrel.Battle;
using Ostrel.Script;

namespace Battle.Tests.Core;

/// <summary>The sample battles on their whole stage, as the first screen shows them.</summary>
public class StagedBattleTests : ToldBattle
{
    /// <summary>
    /// Five places against the four endings of the long test: 20 turns pair each place with each
    /// ending once. With a count that shares a factor with 4, some pairs would not come up.
    /// </summary>
    static readonly string[] lineups = ["hill", "duel", "trios", "duel", "contest"];

    /// <summary>
    /// Grows over the turns of the long test. Watch looks only at each 20th frame, so a track type
    /// counts once its timeline is playing at such a frame.
    /// </summary>
    readonly HashSet<Type> tracks = new();

    public StagedBattleTests()
    {
        GameObject template = null;
        AssetLoader.LoadAssetAsync("art/maps/battle/player.prefab", null, found => template = (GameObject)found);
        // The prefab arrives through the callback, and the next line copies it, so the wait can't
        // be left out.
        Until(() => template != null);
        player = Objects.Copy(template).GetComponent<BattlePlayer>();
        // Needs player, which the base constructor does not set, so it can run only here.
        Listen();
    }

    /// <summary>Plays on, without anybody who taps. Returns all events with the frames in which they came.</summary>
    string Watch(int frames)
    {
        var played = new List<string>();
        // Stops early once the last entry is the end of the battle. Entries carry a frame number
        // in front, such as "812 BattleEnd", hence EndsWith; the check for zero entries keeps [^1]
        // off an empty list.
        for (int i = 0; i < frames && (played.Count == 0 || !played[^1].EndsWith("BattleEnd", StringComparison.Ordinal)); i++)
        {
            if (player.playingAction is EpisodeCutscene told && told.cutscene != null) told.Stop();
            if (player.playingAction is EpisodeSuspend { suspend: true } halt) halt.OnClick(default);
            host.Step(1);
            // The frame number makes the comparison of two runs strict about timing, not only
            // about order. What was logged before the first step, by Play for instance, counts as
            // frame 0.
            played.AddRange(log.Select(what => i + " " + what));
            log.Clear();
            if (i % 20 > 0) continue;
            foreach (TimelineDirector director in Objects.FindObjects<TimelineDirector>())
                if (director.isPlaying) tracks.UnionWith(director.timeline.tracks.Select(static track => track.GetType()));
        }
        return string.Join("\n", played);
    }

    /// <summary>
    /// The order matters: the script fills the player, Load waits until all is there, and the log
    /// is cleared after that, so that it holds only what Play and later frames bring.
    /// </summary>
    void Fill(string lineup)
    {
        LuaManager.Instance.luaEnv.Run("require('battle_demo').fill(Native.Ostrel.Battle.BattlePlayer.Instance, '" + lineup + "', 7)");
        Load();
        foreach (Camera camera in Objects.FindObjects<Camera>()) camera.enabled = false; // Drawing would take most of the time.
        log.Clear();
        player.Play();
    }

    /// <summary>
    /// The rest of turn by 4 chooses the ending: 0 plays to the end, 1 stops midway, 2 replays
    /// midway and then plays to the end, 3 is cleared midway. A lineup seen for the first time
    /// plays to its end whatever the rest, to give the log that later turns must match. So turn 1
    /// plays "duel" through, turn 3 clears it midway and turn 6 replays it.
    /// </summary>
    [Fact]
    public void Battles_play_to_their_end_are_skipped_replayed_and_closed_in_the_middle_and_leave_nothing_behind()
    {
        var first = new Dictionary<string, string>();
        var rest = new Dictionary<string, string>();
        long settled = 0;
        int objects = 0;
        for (int turn = 0; turn < 20; turn++)
        {
            string lineup = lineups[turn % lineups.Length];
            Fill(lineup);
            // The same four frames pass here and after Replay, so that both poses are taken at the
            // same moment of the battle.
            host.Step(4);
            string atRest = Standing();
            if (!rest.TryAdd(lineup, atRest)) Assert.Equal(rest[lineup], atRest);
            if (turn % 4 > 0 && first.ContainsKey(lineup))
            {
                // The cut moves by 40 frames a turn, from at most 270 in turn 3 to at most 910 in
                // turn 19, so battles are broken off at different moments.
                Watch(150 + turn * 40);
                if (turn % 4 == 1) player.Stop();
                if (turn % 4 == 2)
                {
                    player.Replay();
                    host.Step(4);
                    Assert.Equal(rest[lineup], Standing());
                }
            }
            if (turn % 4 is 0 or 2 || !first.ContainsKey(lineup))
            {
                // RemoveRange throws on an index of -1, so this also demands that the battle has
                // begun by now.
                log.RemoveRange(0, log.LastIndexOf("BattleBegin")); // Before it are the late events of what a replay cuts off.
                string played = Watch(60 * 200);
                Assert.EndsWith("BattleEnd", played);
                if (!first.TryAdd(lineup, played)) Assert.Equal(first[lineup], played);
            }
            player.ClearBattle();
            Assert.Null(player.hub);
            Assert.Empty(player.roles);
            host.Step(2);
            // After turn 9 each lineup has been loaded at least twice, so what is loaded once and
            // kept is already in the baseline. Growth in the ten later turns then points to
            // something left behind.
            if (turn == 9) (settled, objects) = (GC.GetTotalMemory(true), Objects.FindObjects<Transform>(true).Length);
        }
        Assert.InRange(Objects.FindObjects<Transform>(true).Length, 0, objects + 5);
        Assert.InRange(GC.GetTotalMemory(true), 0, settled + 2_000_000);

        // The samples show all that there is. Episodes that were played are back in the factory.
        IEnumerable<Type> missing = Kinds<TimelineTrack>().Append(typeof(CallTrack)).Except(tracks).Concat(Kinds<Episode>().Where(kind => player.factory.GetPool(kind).Count == 0));
        // Empty means that each listed track type was seen playing and that the factory holds at
        // least one returned episode of each concrete kind. The query is lazy and reads tracks and
        // the pools only here, after the last ClearBattle. A new track or episode type fails this
        // until a sample uses it.
        Assert.Empty(missing);
    }

    /// <summary>Where all stand and how they look. Whoever was cut off in mid-attack must not bring that along.</summary>
    string Standing() => string.Join("\n", player.roles.Values.OrderBy(static role => role.id).Select(static role =>
    {
        // Roles are sorted by id, so the order of the dictionary has no effect, and the invariant
        // format with two decimals for scale and lightness keeps culture and tiny remainders out
        // of the comparison. Only the first material stands for the whole card.
        Card card = role.node.card;
        Material body = card.materials.Values.First()[0];
        return FormattableString.Invariant($"{role.id} {card.transform.localPosition} {card.transform.localScale.x:0.00} {card.config.oriAnchor} {body.GetFloat("_SelfLightness"):0.00} {body.color}");
    }));

    /// <summary>
    /// Closes before any frame has passed, after one and after twenty, to catch the opening at
    /// different stages. After 60 more frames only the player from the constructor may be left.
    /// </summary>
    [Fact]
    public void Who_leaves_while_a_battle_opens_has_left()
    {
        foreach (int frames in new[] { 0, 1, 20 })
        {
            LuaManager.Instance.luaEnv.Run("require('battle_show').open('duel')");
            host.Step(frames);
            LuaManager.Instance.luaEnv.Run("require('battle_show').close()");
            host.Step(60);
            Assert.Equal([player], Objects.FindObjects<BattlePlayer>(true));
        }
    }

    [Fact]
    public void Only_a_button_answers_the_boss_and_cake_makes_him_weaker()
    {
        LuaManager.Instance.luaEnv.Run("require('battle_show').open('hill')");
        BattleCutsceneDialog talk = null;
        Until(() => (talk = Objects.FindObject<BattleCutsceneDialog>()) != null);
        GameObject answers = talk.transform.Find("talk/answers").gameObject;
        void Tap()
        {
            talk.OnClick(default);
            host.Step(10);
        }
        // At most 60 taps of ten frames each lead to the answers. The extra tap after the loop
        // must leave them open, since a tap on the dialog is no answer.
        for (int i = 0; i < 60 && !answers.activeSelf; i++) Tap();
        Tap();
        Assert.True(answers.activeSelf);
        answers.GetComponentInChildren<Button>().onClick.Invoke();
        for (int i = 0; i < 60 && talk != null; i++) Tap();
        // Two players exist now, so the one that the script opened is found by leaving out the one
        // from the constructor.
        BattlePlayer shown = Objects.FindObjects<BattlePlayer>().Single(one => one != player);
        Until(() => shown.playingAction is not null and not EpisodeCutscene);
        Assert.Equal(9100, shown.GetRole(8, false).node.Hud.hp);
        LuaManager.Instance.luaEnv.Run("require('battle_show').close()");
    }

    /// <summary>
    /// Looks only in the assembly of EpisodeAction and leaves out T itself, abstract and generic
    /// types, as none of these could turn up as the exact type of a played object.
    /// </summary>
    static IEnumerable<Type> Kinds<T>() => typeof(EpisodeAction).Assembly.GetTypes().Where(static kind => kind.IsSubclassOf(typeof(T)) && !kind.IsAbstract && !kind.IsGenericType);

    public override void Dispose()
    {
        // Comes before the base clean-up because it still needs the Lua environment.
        LuaManager.Instance.luaEnv.Run("require('battle_stage').remove()");
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
