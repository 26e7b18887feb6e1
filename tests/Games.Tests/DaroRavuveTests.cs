/*
 * Plays whole levels of the farm race with a simulated hand to show that they can be won, but not
 * by idling, by one repeated move or, later on, without a fever. Play takes a function from the
 * frame number to the fingers on the screen and yields true for a win and false for a loss. The
 * other tests use Begin to wait for a running race and then set the state directly, to check
 * rewards, kept progress, rivals and the fever. Player data is fetched again after each reopening.
 */
using vuskDaroRavuve.Scripts;
using vuskDaroRavuve.Scripts.Framework.Tools;
using vuskDaroRavuve.Scripts.UI;

namespace Games.Tests;

/// <summary>Farm race: all stalks must be cut before the time is up.</summary>
public class DaroRavuveTests : ClientTest
{
    const string Game = "daroravuve";

    static StepCtrl field => LevelManager.Instance.currentStep;

    [Theory, MemberData(nameof(Levels), 12)]
    public void Every_level_can_be_won(int level)
    {
        // It may mow itself into a corner.
        Assert.Contains(Enumerable.Range(1, 3), luck =>
        {
            var farmer = new FarmHand();
            return Play(Game, level, frame => farmer.Touch(frame), level == 1 ? "daroravuve-win" : null, luck) == true;
        });
    }

    /// <summary>One repeated move: up and down, or round and round.</summary>
    static Fingers Repeat(int frame, bool isRound)
    {
        // A round takes about 209 frames (2π / 0.03). Otherwise the whole-number division switches
        // between 90 and 270 degrees every 110 frames, so the finger jumps between y 580 and y
        // 260.
        float angle = isRound ? frame * 0.03f : frame / 110 % 2 * MathF.PI + MathF.PI / 2;
        return new Vector2(540, 420) + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 160;
    }

    [Theory, InlineData(1), InlineData(4), InlineData(10)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        Assert.False(Play(Game, level, _ => null));
        Assert.False(Play(Game, level, frame => Repeat(frame, isRound: true)));
        Assert.False(Play(Game, level, frame => Repeat(frame, isRound: false), record: level == 1 ? "daroravuve-loss" : null));
        // Judges the last of the three plays: something was mown, but the goal was missed by at
        // least one.
        Assert.InRange(ZevaDevaraRizid.Instance.reached, 10, ZevaDevaraRizid.Instance.goal - 1);
    }

    [Theory, InlineData(3), InlineData(8)]
    public void Later_levels_need_a_fever(int level)
    {
        var farmer = new FarmHand();
        Assert.False(Play(Game, level, frame =>
        {
            // Set again in each frame, because the player does not exist at first. The energy can
            // no longer fill up, and with both factors at 1 a fever would bring neither speed nor
            // width.
            if (field != null && field.player != null) (field.player.maxEnergy, field.player.velocityFactor, field.player.scissorScaleFactor) = (float.MaxValue, 1, 1);
            return farmer.Touch(frame);
        }));
    }

    void Begin(int level)
    {
        Open(Game, level);
        Until("the race", () => field != null && field.isGameStart, frameSeconds: 1 / 60.0);
    }

    [Fact]
    public void Who_leaves_while_the_win_is_celebrated_has_its_reward()
    {
        Begin(1);
        LevelManager level = LevelManager.Instance;
        // Puts the game at its end: with this index and every stalk counted for the player,
        // NextStartStep leads to the win.
        level.currentStepIndex = 1;
        field.playerCropCount = field.allCropCount;
        level.NextStartStep();
        PlayerData player = DataManager.Instance.playerData;
        (int gold, int crops) = (player.goldCount, player.cropCollectedCount);
        Assert.True(crops > 0);
        // After 60 frames the game is left. On reopening the gold must have grown, while the
        // crops, counted already, must not be added twice.
        host.Step(60);
        Leave();
        Open(Game, 1);
        player = DataManager.Instance.playerData;
        Assert.Equal((true, crops), (player.goldCount > gold, player.cropCollectedCount));
    }

    /// <summary>
    /// Sorted by name, so two snapshots compare equal whatever order the objects are found in; a
    /// name that occurs twice stays listed twice.
    /// </summary>
    static string[] Roots() => [.. FindObjects<Transform>().Where(t => t.parent == null).Select(t => t.name).Order()];

    [Fact]
    public void What_the_player_has_reached_is_kept()
    {
        // The first game of all makes services of the client.
        Open("sample");
        Leave();
        string[] roots = Roots();
        Begin(3);
        PlayerData player = DataManager.Instance.playerData;
        Assert.Equal(3, player.levelStep);
        player.goldCount = 777;
        Leave();
        host.Step(90);
        Assert.Equal(roots, Roots());
        Open(Game, 2);
        player = DataManager.Instance.playerData;
        // The gold survives, but the level is the one asked for on opening, 2 and not the 3 played
        // before.
        Assert.Equal((777, 2, true), (player.goldCount, player.levelStep, player.isLeaving));
        // Gold that came in meanwhile waits until he takes it.
        player.leaveTime -= 1000 * TimeSpan.TicksPerSecond;
        Leave();
        Open(Game, 2);
        // 1000 seconds at 1 gold for each 100 make 10, with room for the time that the test itself
        // takes. Had the second Leave overwritten the leave time, almost nothing would have been
        // earned.
        Assert.InRange(OfflineUI.earned, 10, 12);
    }

    [Fact]
    public void Computer_players_race_where_a_field_has_some()
    {
        Begin(1);
        // The rival is built into the template of the step, not into the running field, so it
        // appears only after the reset below.
        Transform template = GameObject.Find("LevelManager").transform.Find("Steps").GetChild(0), player = template.Find("Player");
        // Without it fields keep the harvesters that they were made with.
        Main.instance = null;
        ResMgr.Instance.LoadAsync<GameObject>(ploskDaroRavuve.Scripts.ConfigData.SheetSettings.Folder + "prefabs/harvesterskins/harvester1.prefab", skin => Copy(skin, player.Find("publicPark/skin")));
        GameObject other = Copy(player.gameObject, template);
        other.name = "Rival";
        // Removed at once, before the reset, so that the copy is driven by Enemy alone and does
        // not count as a second player.
        DestroyNow(other.GetComponent<Player>());
        var eye = new GameObject("eye", typeof(SphereCollider));
        eye.GetComponent<SphereCollider>().radius = 3;
        eye.AddComponent<AiEye>();
        eye.transform.SetParent(other.transform, false);
        other.AddComponent<Enemy>().GetComponent<MoveCtrl>().speed = 5;
        // Set aside by 2.5, so the two do not start in the same place.
        other.transform.localPosition += new Vector3(2.5f, 0, 0);
        LevelManager.Instance.Reset();
        // The old field has already started and would end the wait below at once if it were still
        // the current one.
        host.Step();
        Until("the race", () => field != null && field.isGameStart, frameSeconds: 1 / 60.0);
        host.Step(600);
        Assert.True(field.enemyCropCount > 100, "cut: " + field.enemyCropCount);
    }

    [Fact]
    public void A_fever_begins_anew_and_a_stone_ends_it()
    {
        Begin(1);
        Player player = field.player;
        Transform bar = player.myScissorShelf.transform;
        // The width before the fever is what 1.8 times is measured against, and what must come
        // back in the end.
        float wide = bar.localScale.x;
        player.ToSpeedUp();
        host.Step(30);
        Assert.Equal((true, wide * 1.8f), (player.isSpeedUp, bar.localScale.x));
        host.Step(14 * 60);
        player.ToSpeedUp();
        host.Step(14 * 60);
        // 1710 frames after the first call but only 840 after the second: the second must have
        // started the time anew.
        Assert.True(player.isSpeedUp);

        // Two stones stop the machine, and do not drive it backwards.
        player.OnSpeedDownBuff(0.7f, 1);
        player.OnSpeedDownBuff(0.7f, 1);
        // The slowdowns add up to 1.4, more than the whole speed, and the fever's gain is gone.
        // The movement must stop at 0 instead of turning negative.
        Assert.Equal((0f, 1.4f), (player.speedUpBuff, player.speedDownBuff));
        player.moveCtrl.Move(Vector3.forward);
        Assert.Equal(0, player.moveCtrl.myRigidbody.velocity.magnitude);
        // Long enough for the slowdowns of one second to run out, which brings their sum back to
        // 0.
        host.Step(70);
        Assert.Equal((false, 0f, wide), (player.isSpeedUp, player.speedDownBuff, bar.localScale.x));
    }
}
