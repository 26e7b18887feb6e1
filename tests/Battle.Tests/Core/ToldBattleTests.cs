/*
 * Tests the battle player on a stage put together by hand from a hub, an actor manager and twelve
 * places, without the stage prefab. The constructor builds that stage and attaches the log. The
 * tests then fill the player by script or by direct calls and check that battles repeat, that late
 * or cancelled loads leave nothing, and that missing assets do not stop a battle.
 */
using Engine;
using Ostrel.Battle;
using Ostrel.Script;
using Ostrel.UI;

namespace Battle.Tests.Core;

/// <summary>The battle of <c>battle_demo.lua</c> with its real models and timelines, on a bare stage.</summary>
public class ToldBattleTests : ToldBattle
{
    public ToldBattleTests()
    {
        player = new GameObject("Battle", typeof(BattlePlayer), typeof(BattleAssistant)).GetComponent<BattlePlayer>();
        player.hub = new GameObject("Stage", typeof(BattleComponentHub)).GetComponent<BattleComponentHub>();
        var places = new GameObject("Places", typeof(BattleActorManager));
        places.transform.SetParent(player.hub.transform);
        // The manager has to be set on the hub before the loop below, which reaches the places 0
        // to 11 through it.
        player.hub.actorManager = places.GetComponent<BattleActorManager>();
        for (int i = 0; i < 12; i++)
            player.hub.actorManager.nodes[i] = new GameObject("Place " + i, typeof(TimelineDirector), typeof(SoundSource), typeof(BattleActorNode)).GetComponent<BattleActorNode>();
        Listen();
    }

    void Fill(string lineup) => LuaManager.Instance.luaEnv.Run("require('battle_demo').fill(Native.Ostrel.Battle.BattlePlayer.Instance, '" + lineup + "', 7, false)");

    /// <summary>
    /// Three rounds use one player, so anything left from a round would change the next log. The
    /// first round stores its log and compares it with itself; the later ones must equal it. Each
    /// round ends with a replay that is cleared after 40, 80 or 120 frames.
    /// </summary>
    [Fact]
    public void A_script_tells_a_battle_that_plays_the_same_each_time()
    {
        string first = null;
        for (int i = 0; i < 3; i++)
        {
            Fill("trios");
            Load();
            // The error is expected in the first round only; the later rounds load the same battle
            // without expecting it again.
            if (i == 0) Expect("BattleHudManager"); // This stage has no bars.
            string played = Played();
            Assert.Contains("falls", played);
            Assert.Equal(first ??= played, played);
            player.Replay();
            host.Step(40 * (i + 1));
            player.ClearBattle();
            Assert.Empty(player.roles);
        }
    }

    [Fact]
    public void A_background_that_comes_late_does_not_stand_behind_the_next_battle()
    {
        BattleBackgroundLoader behind = player.backgroundLoader;
        // No frame passes between the two loads, so "meadow" may still be on its way when Unload
        // is called and "moonlight" is asked for. The first Unload meets a loader that has loaded
        // nothing.
        foreach (string name in new[] { "meadow", "moonlight" })
        {
            behind.Unload();
            behind.path = "art/maps/battle/background/" + name + ".prefab";
            behind.Load();
        }
        Until(behind.IsLoaded);
        // IsLoaded tells only of the second background. The extra 60 frames give the first one
        // time to turn up, and then there would be two ImageGray objects.
        host.Step(60);
        Assert.Equal(behind.gray, Assert.Single(Objects.FindObjects<ImageGray>()));
        Assert.StartsWith("moonlight", behind.background.name);
        errors.Clear(); // This stage has no bars.
    }

    /// <summary>
    /// ClearBattle runs inside the handler that reports the actor, while the player is still busy
    /// with loading it. Two frames later no card may exist, neither the reported one nor one
    /// finished after the handler returned.
    /// </summary>
    [Fact]
    public void A_script_that_clears_the_battle_as_an_actor_arrives_leaves_nobody_behind()
    {
        int arrived = 0;
        player.RegisterRoleLoadedHandler(_ =>
        {
            arrived++;
            player.ClearBattle();
        });
        player.RegisterActor(1, 0, "art/heroes/bram.prefab");
        player.Load();
        Until(() => arrived > 0);
        host.Step(2);
        Assert.Empty(Objects.FindObjects<Card>());
        errors.Clear(); // This stage has no bars.
    }

    /// <summary>
    /// Of four actors only the first has a usable model: the second path does not exist, the third
    /// is a timeline and the fourth is empty. Four timelines for each of four casters make 16
    /// skills, and only actor 1 with the strike timeline leads to a hit, hence the single "1 hits
    /// 0". The other 15 must pass without holding up the end.
    /// </summary>
    [Fact]
    public void A_battle_plays_without_models_and_timelines_that_are_missing_or_wrong()
    {
        player.SetLayout(null, -1);
        player.RegisterActor(1, 0, "art/heroes/bram.prefab");
        player.RegisterActor(2, 1, "art/heroes/nobody.prefab");
        player.RegisterActor(3, 2, "art/skills/basic/strike.timeline");
        player.RegisterActor(4, 3, "");
        foreach (string timeline in new[] { "art/skills/basic/nothing.timeline", "art/heroes/bram.prefab", "", "art/skills/basic/strike.timeline" })
            for (uint caster = 1; caster < 5; caster++) player.BeginSkill(caster, [1], timeline, 0);
        Load();
        Assert.Equal("BattleBegin\n1 hits 0\nBattleEnd", Played());
        errors.Clear(); // Each is told, with its path.
    }
}
