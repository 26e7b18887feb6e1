/*
 * Plays levels of the mining game in the running client and checks money, hooks, game state and
 * the ores left. Open starts a level, Lay swaps its ores for a few at known places, and the
 * MinerHand throws the claw while host.Step lets frames pass. The results are read from the game's
 * singletons, so a level has to be open before anything else is done. Many expected numbers follow
 * from the ores laid, at 100 for small gold and 450 for a diamond.
 */
using GoodMiner;
using RiveraDazo.Kits;
using vusk;

namespace Games.Tests;

/// <summary>The claw miner in the whole client, played by a finger.</summary>
public class GoodMinerPlayTests : ClientTest
{
    const int Diamond = 1, SmallGold = 2, TNT = 11;

    readonly MinerHand miner;

    /// <summary>
    /// Looked up at each use, so no singleton is touched before a level is open and no instance is
    /// kept across a restart.
    /// </summary>
    static GoldMinerEnter game => GoldMinerEnter.Instance;
    static LevelGManager level => GameManager.Instance.levelManager;
    static DataManager data => GI.Data;

    public GoodMinerPlayTests() => miner = new MinerHand(host);

    void Open(int number)
    {
        // This goes to the base class's overload with the game's name, not back to this method.
        Open("goodminer", number);
        host.Step(10);
    }

    /// <summary>Ores of a kind at their places, in the place of the level's own.</summary>
    static void Lay(params (int type, float x, float y)[] ores)
    {
        // Without clearing first, the level's own ores would lie among the new ones and spoil the
        // expected sums.
        level.ClearPool();
        level.CreateOrePool(new LevelConfig([.. ores.Select(ore => new OreDataBase { Type = ore.type, X = ore.x, Y = ore.y })]));
    }

    [Fact]
    public void The_lesson_lets_nobody_throw_before_the_claw_points_at_the_diamond()
    {
        Open(1);
        host.Step(100);
        miner.Touch();
        host.Step(60);
        // The first touch cost no hook; the second, 200 frames later, is taken and brings in the
        // diamond's 450.
        Assert.Equal(5, data.hookCount);
        host.Step(140);
        miner.Touch();
        host.Step(150);
        Assert.Equal((450, GAME_STATE.FINISH), (data.LevelMoney, game.State()));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    [InlineData(12)]
    [InlineData(20)]
    [InlineData(35)]
    [InlineData(60)]
    public void A_hand_that_digs_where_most_lies_wins(int number)
    {
        Open(number);
        miner.Dig();
        // FINISH also follows a lost level, as in the barrel test, so the money has to be compared
        // as well. The message shows how far short the hand fell.
        Assert.True(data.LevelMoney >= data.TargetMoney, $"level {number}: {data.LevelMoney} of {data.TargetMoney}, {data.hookCount} hooks left");
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    [Fact]
    public void The_volumes_of_the_client_count_here_too()
    {
        Open(2);
        Assert.Equal(["Master/BGM", "Master/SFX"], AudioManager.Instance.GetComponents<SoundSource>().Select(source => source.group.path));
    }

    [Fact]
    public void What_glitters_and_bursts_in_the_mine_stays_behind_its_cards()
    {
        Open(2);
        int cards = GameUICanvas.Instance.GetComponent<Canvas>().sortingOrder;
        GameObject[] places = [GameManager.Instance.gameCanvas.gameObject, PrefabConfig.Boom11, PrefabConfig.GoldCoinBlast];
        // InRange includes both ends, so cards - 1 is the highest order still below the cards.
        // Passing true takes in switched-off children too.
        Assert.All(places.SelectMany(place => place.GetComponentsInChildren<ParticleSystem>(true)), burst => Assert.InRange(burst.sortingOrder, 0, cards - 1));
    }

    [Fact]
    public void Once_the_result_is_told_the_button_in_the_corner_begins_nothing_anew()
    {
        Open(2);
        Lay((SmallGold, 0, -100));
        miner.Throw(ore => ore is not null);
        Assert.Equal(GAME_STATE.FINISH, game.State());
        FindObject<AgainButton>().GetComponent<Button>().onClick.Invoke();
        Assert.Equal((GAME_STATE.FINISH, CurState.End), (game.State(), data.CurState));
    }

    [Fact]
    public void A_barrel_takes_its_neighbours_and_the_last_hook_loses()
    {
        Open(2);
        // The blast reaches from the barrel at (0, 0) to the gold 399 below and the gold about 361
        // away, but not to the diamond about 412 away. The target of 325 is half of 450 + 100 +
        // 100, and the 8 hooks are the four ores plus four.
        Lay((TNT, 0, 0), (SmallGold, 0, -399), (Diamond, 400, -100), (SmallGold, -300, 200));
        Assert.Equal((325, 8), (data.TargetMoney, data.hookCount));
        miner.Throw(ore => ore?.data.Type == TNT);
        Assert.Equal([Diamond], level.oreList.Select(ore => ore.data.Type));
        Assert.Equal((0, 7, GAME_STATE.PLAYING), (data.LevelMoney, data.hookCount, game.State()));
        data.HookCount = 1;
        miner.Throw(ore => ore is null);
        Assert.Equal(GAME_STATE.FINISH, game.State());
        // A touch after the end must leave the machine in its normal state, with no new throw
        // begun.
        miner.Touch();
        Assert.IsType<MachineState_Normal>(MachineCtrl.instance.CurState);
    }

    [Fact]
    public void A_level_ends_when_nothing_left_or_to_come_is_worth_enough()
    {
        Open(2);
        Lay((TNT, 0, 0), (Diamond, 0, -300), (SmallGold, 400, -200));
        // With the diamond blown up, only 100 of gold is left, too little for the target. The
        // waiting squirrel could still bring enough, so the level goes on until the queue is
        // cleared.
        level.SquirrelQueue.Enqueue(Squirrel.WithDiamond);
        miner.Throw(ore => ore?.data.Type == TNT);
        host.Step(120);
        Assert.Equal((6, GAME_STATE.PLAYING), (data.hookCount, game.State()));
        level.SquirrelQueue.Clear();
        miner.Throw(ore => ore is null);
        Assert.Equal((5, CurState.End, GAME_STATE.PLAYING), (data.hookCount, data.CurState, game.State()));
        // CurState turns to End at once, while the remaining hooks run down to 0 before the game
        // reports FINISH.
        host.Step(120);
        Assert.Equal((0, GAME_STATE.FINISH), (data.hookCount, game.State()));
    }

    [Fact]
    public void A_catch_counts_what_it_is_worth_and_is_forgotten_when_the_level_begins_anew()
    {
        Open(2);
        Lay((SmallGold, 0, -100), (Diamond, 300, -300));
        miner.Throw(ore => ore?.data.Type == SmallGold);
        Assert.Equal(100, data.LevelMoney);
        Until("the diamond", () => MinerHand.Aimed()?.data.Type == Diamond, 300);
        miner.Touch();
        // By now the diamond has left the list but is not yet paid. The reset must drop it from
        // the hook, and its 450 must not arrive during the 200 frames that follow.
        host.Step(70);
        Assert.Equal([], level.oreList);
        game.Reset();
        host.Step(200);
        Assert.Equal((0, GAME_STATE.PLAYING), (data.LevelMoney, game.State()));
        Assert.Equal(level.oreList.Count + 4, data.hookCount);
        Assert.Equal(0, MachineCtrl.instance.oreHookRoot.childCount);
    }

    [Theory]
    [InlineData(8, "")]
    [InlineData(9, "|12|12,12")]
    [InlineData(26, "|12|12,12|12,12,13|12,12,13,13|12,13|12,13,13|13|13,13")]
    public void Squirrels_come_with_the_levels(int number, string expected)
    {
        Open(2);
        IEnumerable<string> drawn = Enumerable.Range(0, 200).Select(_ =>
        {
            level.CreateSquirrel(number);
            return string.Join(",", level.SquirrelQueue);
        });
        // The expected text holds one queue between bars, and a leading bar stands for the empty
        // queue. Level 26 allows none to two each of 12 and 13, so 3 * 3 = 9 queues must turn up
        // in 200 draws. CreateSquirrel has to replace the old queue, or longer ones would appear.
        Assert.Equal(expected.Split('|'), drawn.Distinct().Order(StringComparer.Ordinal));
    }

    [Fact]
    public void A_squirrel_that_gets_across_comes_back_and_a_caught_one_does_not()
    {
        Open(2);
        Lay();
        level.SquirrelQueue = new();
        Squirrel runner = OreObjectFactory.CreateSquirrel(7, hasDiamond: true);
        level.oreList.Add(runner);
        Assert.Equal(new Vector2(800, -150), runner.view.rectTransform.anchoredPosition);
        host.Step(9 * 60 + 5);
        OreCtrl next = Assert.Single(level.oreList);
        Assert.NotSame(runner, next);
        Assert.Equal(600, next.data.Value);
        ((Squirrel)next).KillAnimation();
        next.view.rectTransform.anchoredPosition = new Vector2(0, 250);
        // The squirrel now stands still at x = 0, so the throw waits for an angle within 3 degrees
        // of zero. DeltaAngle makes 358 count as -2.
        miner.Throw(_ => MathF.Abs(Maths.DeltaAngle(0, MachineCtrl.instance.lineRoot.localEulerAngles.z)) < 3);
        Assert.Equal(600, data.LevelMoney);
        host.Step(600);
        Assert.Empty(level.oreList);
    }
}
