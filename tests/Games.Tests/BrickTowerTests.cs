/*
 * Plays the brick tower game, partly through whole matches and partly through staged situations.
 * The match tests hand Play a touch function, from BrickCarrier or from a fixed pattern, and judge
 * only the result. The staged ones open a level, wait with Until for the start, then move players,
 * bricks and arrows directly and step the host until the effect shows. Begin, Load, Bricks and
 * TowerOf prepare and read these scenes, while told collects the results the game reports. Dispose
 * leaves the game after each test.
 */
using BrickTower;
using Xunit;

namespace Games.Tests;

public class BrickTowerTests : ClientTest
{
    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        // The game is left first, while what the base class disposes of is still there.
        Leave();
        base.Dispose();
    }

    /// <summary>In the third try at the latest.</summary>
    [Theory, MemberData(nameof(Levels), 20)]
    public void Somebody_with_a_shaky_hand_wins(int level) =>
        Assert.Contains(Enumerable.Range(1, 3), luck => Play("bricktower", level, new BrickCarrier(luck).Touch, level == 1 ? "bricktower-win" : null, luck, seconds: 300) == true);

    /// <summary>
    /// Visit comes within 2.5 of the tower and then circles it, which is nearer than the radius of
    /// 3.9 that the tests below read from a new tower.
    /// </summary>
    [Fact]
    public void Who_runs_round_a_rivals_tower_loses() =>
        Assert.False(Play("bricktower", 1, new BrickCarrier(1).Visit, "bricktower-loss", seconds: 300));

    /// <summary>Nobody moves, or runs up and down or from side to side.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(6), InlineData(10), InlineData(15), InlineData(18)]
    public void One_lazy_move_wins_nothing(int level)
    {
        var rest = new Vector2(540, 420);
        // Who does nothing is shot before long.
        Assert.False(Play("bricktower", level, _ => null, seconds: 150));
        // The first ten frames hold the resting point, from which the later touches lead away.
        // After that the direction changes every 90 frames: forth up to frame 89, back from 90 to
        // 179.
        foreach (Vector2 way in new[] { Vector2.up, Vector2.right })
            Assert.NotEqual(true, Play("bricktower", level, frame => frame < 10 ? rest : rest + way * (frame / 90 % 2 == 0 ? 100 : -100), seconds: 240));
    }

    /// <summary>Out, aside, back, home, and a rest to unload: again and again, without a look at the field.</summary>
    [Theory, InlineData(15), InlineData(16), InlineData(17), InlineData(18), InlineData(19), InlineData(20)]
    public void One_fixed_round_wins_no_late_level(int level)
    {
        var rest = new Vector2(540, 420);
        // The first round goes straight out and back, as its sideways legs last zero frames; the
        // second walks a square.
        foreach ((int ahead, int aside) in new[] { (60, 0), (52, 52) })
        {
            (Vector2 way, int frames)[] legs = [(Vector2.up, ahead), (Vector2.right, aside), (Vector2.down, ahead + 8), (Vector2.left, aside), (Vector2.zero, 90)];
            // One entry for each frame, repeated by the modulo. The rounds last 60 + 68 + 90 = 218
            // and 52 + 52 + 60 + 52 + 90 = 306 frames, and the way back is eight frames longer
            // than the way out.
            Vector2[] round = [.. legs.SelectMany(leg => Enumerable.Repeat(rest + leg.way * 100, leg.frames))];
            Assert.NotEqual(true, Play("bricktower", level, frame => frame == 1 ? rest : round[frame % round.Length], seconds: 300));
        }
    }

    /// <summary>
    /// Read from the singleton at each use and never kept, so that after a restart the tests see
    /// the match that runs then.
    /// </summary>
    static TempGameManager level => TempGameManager.Instance;
    static PlayerManager player => level.player;
    /// <summary>
    /// Somebody and his tower hang below the same parent, so this serves the player and the bots
    /// alike.
    /// </summary>
    static Tower TowerOf(Component somebody) => FindGameObject.FindChild(somebody.transform.parent, DATA_NAME.NAME_Bases).GetComponent<Tower>();

    /// <summary>Opens the first level, and waits until everybody moves.</summary>
    void Begin()
    {
        Open("bricktower");
        Until("the start", () => player != null && level.activeEnemies.TrueForAll(bot => bot.GetComponent<EnemyManager>().startFSM), 200);
    }

    /// <summary>Puts bricks into somebody's hand, one upon the other.</summary>
    static void Load(Carrier somebody, int count)
    {
        // Only the parent and the place are set. CurrBrickNum follows nevertheless, so what hangs
        // in the hand is what counts.
        for (int i = 1; i <= count; i++)
        {
            Transform brick = BricksManager.Instance.BrickPool_Get().transform;
            // The parent comes first, because the position and scale set next are relative to the
            // hand.
            brick.SetParent(somebody.hand);
            (brick.localPosition, brick.localScale) = (new Vector3(0, 0.06f * i, 0), DATA_PARAMS.brickScale);
        }
    }

    /// <summary>
    /// Bricks in a hand have another parent and recycled ones are inactive, so neither is found.
    /// The result is an array, which lets a caller recycle bricks while going through it.
    /// </summary>
    static Transform[] Bricks(Func<Transform, bool> are) => [.. BricksManager.Instance.bricksParent.Cast<Transform>().Where(brick => brick.gameObject.activeSelf && are(brick))];

    [Fact]
    public void Lost_bricks_lie_as_one_stack_and_come_back_into_the_hand()
    {
        Begin();
        // No other bricks lie there, none come, and no tower takes them.
        player.transform.position = new Vector3(0, -0.08f, -0.5f);
        BricksManager.Instance.StopTasks();
        // The hand is emptied before the field is cleared, so that the bricks it drops are cleared
        // away too.
        player.LoseAllBrick();
        foreach (Transform brick in Bricks(_ => true)) BricksManager.Instance.BrickPool_Recycle(brick.gameObject);
        Load(player, 8);
        player.LoseBrick(5);
        Assert.Equal(3, player.CurrBrickNum);
        Transform stack = Assert.Single(Bricks(brick => brick.childCount > 0));
        // Five lost bricks are one that carries the other four.
        Assert.Equal(4, stack.childCount);
        // While its collider is off, the stack at his feet cannot be picked up again at once.
        Assert.False(stack.GetComponent<Collider>().enabled);
        Until("the stack in the hand", () => player.CurrBrickNum == 8, 120);
        // The count is right as soon as the bricks belong to the hand; these frames let them
        // settle at the heights that Load uses, 0.06 to 0.48.
        host.Step(40);
        Assert.All(Enumerable.Range(0, 8), i => Assert.Equal(0.06f * (i + 1), player.hand.GetChild(i).localPosition.y, 0.005f));
        // Asking for more than he holds takes what is there, and the count stops at zero.
        player.LoseBrick(50);
        Assert.Equal(0, player.CurrBrickNum);
    }

    [Fact]
    public void The_eleventh_brick_is_the_first_of_the_second_level()
    {
        // Nobody waits until he may run, and the first bricks still grow.
        Open("bricktower");
        Until("the landing", () => player != null && player.startControl, 20);
        Tower tower = TowerOf(player);
        Assert.True(tower.IsBaseState());
        Assert.Equal(3.9f, tower.ArM.radiusCollider.radius);
        Load(player, 11);
        // He stands to the right of the tower, and the drag to the left below pushes him against
        // it.
        player.transform.position = tower.transform.position + new Vector3(1.04f, -0.08f, 0);
        hand.Press(new Vector2(540, 420));
        hand.Move(new Vector2(440, 420));
        Until("a second level", () => tower.towerLevel == 2, 200);
        // Ten of the eleven bricks complete the first level, and the one left over is counted in
        // the second.
        Assert.Equal(1, tower.currBrickNum);
        Assert.Equal(4.85f, tower.ArM.radiusCollider.radius);
        hand.Lift();
    }

    [Fact]
    public void A_bot_unloads_while_the_player_runs_out_of_his_archers_range()
    {
        Begin();
        var bot = level.activeEnemies[0].GetComponent<EnemyManager>();
        Tower tower = TowerOf(bot);
        Assert.Equal(3.9f, tower.ArM.radiusCollider.radius);
        bot.LoseAllBrick();
        Load(bot, 12);
        bot.transform.position = tower.transform.position + new Vector3(1.2f, -0.08f, 0);
        // Three units from the tower the player is within its radius of 3.9, so the bot has a
        // target while it unloads.
        player.transform.position = tower.transform.position + new Vector3(0, -0.08f, -3);
        Until("his tower", () => bot.reachTower && bot.CurrBrickNum < 11, 100);
        player.transform.position = new Vector3(0, -0.08f, -6);
        // The bot must go on unloading after its target has gone: from below 11 bricks to below 4,
        // without setting off in between.
        Until("a hand all but empty", () => bot.CurrBrickNum < 4, 120);
    }

    [Fact]
    public void A_dead_rivals_tower_is_the_players_and_the_last_one_wins()
    {
        Begin();
        var bot = level.activeEnemies[0].GetComponent<EnemyManager>();
        bot.SetConstantBrickCountInteval(0);
        // With one point of health left, a single hit is enough.
        bot.enemyHealth = 1;
        Load(bot, 4);
        GameObject arrow = ArrowsManager.Instance.ArrowsPool_Get();
        // His own tower's arrows do not hurt him.
        arrow.name = bot.tag;
        arrow.transform.position = bot.transform.position + Vector3.up * 0.5f;
        host.Step(2);
        Assert.False(bot.isDead);
        arrow.name = DATA_TAG.TAG_Player;
        for (int i = 0; i < 60 && !bot.isDead; i++)
        {
            // The arrow is put back onto the bot before each frame, since either of them may have
            // moved.
            arrow.transform.position = bot.transform.position + Vector3.up * 0.5f;
            host.Step();
        }
        Assert.True(bot.isDead);
        Assert.Equal(0, bot.CurrBrickNum);
        Tower tower = TowerOf(bot);
        // The tower changes its tag but starts from nothing: no level, and a radius of zero.
        Assert.Equal((DATA_TAG.TAG_Player, 0, 0f), (tower.tag, tower.towerLevel, tower.ArM.radiusCollider.radius));
        host.Step(2);
        Assert.Equal(["True 51"], told);
        Assert.False(TempUIManager.Instance.teachText.gameObject.activeInHierarchy);
    }

    [Fact]
    public void A_winner_behind_his_tower_cheers_before_it()
    {
        Begin();
        Tower tower = TowerOf(player);
        // Behind means a greater z than the tower's; at the end he has to stand more than one unit
        // on the other side.
        player.transform.position = tower.transform.position + new Vector3(0.2f, -0.08f, 1.2f);
        host.Step(2);
        Assert.Same(tower, player.GetComponent<BehindTower>().hiding);
        // An empty list of rivals wins the match without a fight.
        level.activeEnemies.Clear();
        host.Step(40);
        Assert.Equal(["True 51"], told);
        Assert.Null(player.GetComponent<BehindTower>().hiding);
        Assert.True(player.transform.position.z < tower.transform.position.z - 1);
    }

    [Fact]
    public void Who_runs_straight_at_a_rock_slides_round_it()
    {
        Open("bricktower", 10);
        Until("the start", () => player != null && player.startControl, 200);
        Transform rock = FindObjects<Thicket>().First(thicket => thicket.name == "rock").transform;
        // Slightly beside the middle, so that the push against the rock has a sideways part.
        player.transform.position = new Vector3(rock.position.x + 0.05f, -0.08f, rock.position.z - 1.2f);
        hand.Press(new Vector2(540, 420));
        hand.Move(new Vector2(540, 520));
        Until("the other side", () => player.transform.position.z > rock.position.z + 0.5f, 120);
        hand.Lift();
    }

    [Fact]
    public void Begun_anew_everybody_stands_where_he_stood_and_nothing_is_taught()
    {
        Open("bricktower");
        host.Step(2);
        Assert.Single(FindObjects<BrickTowerTeach>());
        // Sorted by z, so the comparison does not depend on the order in which the towers are
        // found.
        Vector3[] Places() => [.. FindObjects<Tower>().Select(tower => tower.transform.position).OrderBy(at => at.z)];
        Vector3[] before = Places();
        host.Step(200);
        TempUIManager.Instance.ButtonClick_Restart();
        // The level is asked for before the player, because player reads it and would fail on
        // null.
        Until("the next match", () => state == vusk.GAME_STATE.PLAYING && level != null && player != null, 60);
        host.Step(5);
        Assert.Equal(before, Places());
        Assert.Empty(FindObjects<BrickTowerTeach>());
        // The restart must neither add a second set of bricks nor lose some of the first.
        Assert.Equal(400, BricksManager.Instance.bricksParent.childCount);
        Assert.Empty(told);
    }

    [Fact]
    public void A_bot_keeps_every_third_brick_and_powers_add_up_until_the_last_ends()
    {
        Begin();
        var bot = level.activeEnemies[0].GetComponent<EnemyManager>();
        bot.SetConstantBrickCountInteval(2);
        // Counting starts at zero with an interval of two, so two bricks are passed over and the
        // third is kept. The integer division i / 3 expects 0, 0, 1, 1, 1, 2.
        bot.brickCountInterval = 0;
        bot.LoseAllBrick();
        // Switched off, the bot neither walks nor gathers by itself, and only the calls of
        // CheckBrick below count.
        bot.enabled = false;
        bot.transform.position = new Vector3(-30, -0.08f, 0);
        for (int i = 1; i <= 6; i++)
        {
            GameObject brick = BricksManager.Instance.BrickPool_Get();
            brick.transform.position = bot.transform.position;
            brick.GetComponent<Collider>().enabled = true;
            bot.CheckBrick();
            Assert.Equal(i / 3, bot.CurrBrickNum);
        }
        player.SpeedUp();
        host.Step(60);
        player.SpeedUp();
        Assert.Equal(11.3f, player.playerSpeed, 0.01f);
        // By now 260 frames have passed since the first power and 200 since the second. The first
        // alone would be over, yet both still count; 60 frames later they end together and the
        // speed falls from 11.3 to 3.3.
        host.Step(200);
        Assert.Equal(11.3f, player.playerSpeed, 0.01f);
        host.Step(60);
        Assert.Equal(3.3f, player.playerSpeed, 0.01f);
    }

    [Theory, InlineData(1, false), InlineData(2, true)]
    public void A_damaged_row_of_the_table_costs_the_levels_from_there(int level, bool isRefused)
    {
        // The second row holds a letter O instead of a zero. Level 1 above it still opens, while
        // level 2 is refused. The table is replaced before Open, so that the game reads this one.
        Replace("levelinfomations.csv", "LevelNum,CharacterCount,EnemyBrickGetInterval,EnemyMaxHealth\r\n1,2,3,90\r\n2,3O,2,160\r\n3,2,1,180\r\n");
        Open("bricktower", level);
        Until("the ground", () => isRefused ? told.Count > 0 : player != null, 200);
        // The bad cell is reported in both cases, even when the level asked for can be played.
        Expect("levelinfomations.csv: The input string '3O'");
        if (isRefused) Expect("There is no level 2");
    }

    /// <summary>
    /// Halfway between the two points the straight line is at (2, 1, 0), and the arch adds its full
    /// height of 1 there.
    /// </summary>
    [Fact]
    public void Arrows_fly_in_an_arch() => Assert.Equal(new Vector3(2, 2, 0), ArrowsManager.Parabola(new Vector3(0, 2, 0), new Vector3(4, 0, 0), 1, 0.5f));
}
