/*
 * Plays the animal puzzle through the whole client and checks how the board, moves, goals, boosts
 * and breaks act on each other. A typical test opens a level, paints the groups it needs, taps
 * one, lets frames run until a condition holds, and then compares items or counters. Board and
 * level manager are reached through static instances, so a level has to be open before the helpers
 * are used. Painting belongs between opening and tapping, as it recolours the simple blocks and
 * has the groups worked out again. The last test plays whole levels with a small scoring rule
 * instead of a prepared board.
 */
using Ostrel.Script;
using vusk;
using ZAZIzeves.Scripts;
using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.Effects;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.Items.BonusItems;
using ZAZIzeves.Scripts.LevelHandle;
using ZAZIzeves.Scripts.Popups;
using ZAZIzeves.Scripts.Utils;
using Entry = PimzoZazIzeveEnter.PimzoZazIzeveEnter;
using GameState = ZAZIzeves.Scripts.GameState;
using Matches = ZAZIzeves.Scripts.Matches;

namespace Games.Tests;

/// <summary>The board of animals in the whole client, tapped by a finger.</summary>
public class PimzoZazIzeveTests : ClientTest
{
    static LevelManager manager => LevelManager.Instance;
    static Field board => Field.Instance;

    void Open(int level, int luck = 1)
    {
        Open("pimzozazizeve", level, luck);
        // The "or" belongs to the pattern, so this reads: there is a manager, and its state is one
        // of the two. A level that starts with a tutorial counts as ready too.
        Wait("a board to tap", () => manager != null && manager.GameState is GameState.Playing or GameState.Tutorial);
    }

    void Wait(string what, Func<bool> holds, int frames = 900)
    {
        // The condition is asked before the first step, so one that already holds costs no frame.
        // By default the loop steps at most 900 times, and the next miss fails with the level's
        // state and the moves left.
        while (!holds())
        {
            Assert.True(frames-- > 0, what + " did not come: the level is in " + manager.GameState + ", " + manager.moves.value + " moves are left");
            host.Step();
        }
    }

    /// <summary>
    /// Falling, collecting and the appearing of a bonus are separate flags, and one of them alone
    /// is enough to make the board busy.
    /// </summary>
    static bool isQuiet => !board.isFalling && !Field.isCollecting && !manager.bonusAppearAnimate;

    void Tap(Component touched)
    {
        // The touch goes in as a screen position, so it passes through the game's own input and
        // hits whatever lies on top there.
        Vector2 at = Camera.main.WorldToScreenPoint(touched.transform.position);
        Tap(at);
    }

    /// <summary>Gives the whole board colours that make no group, but for those cells.</summary>
    static void Paint(int color, params Vector2Int[] cells)
    {
        // Colours 3 and 4 alternate like a chessboard: (0,0) gets 3, (1,0) and (0,1) get 4, (1,1)
        // gets 3. No two neighbours in a row or column match, so the listed cells form the only
        // groups among simple blocks. Obstacles and bonuses keep their colour.
        foreach (Item item in board.items.Where(item => item != null))
            if (item.simpleItem) item.Color = 3 + (item.pos.x + item.pos.y) % 2;
        foreach (Vector2Int cell in cells) board.GetItem(cell).Color = color;
        // Setting colours alone is not relied on to renew the groups, so they are worked out here,
        // before a test taps.
        board.CheckMatches(2);
    }

    [Fact]
    public void Large_groups_leave_a_bonus_and_a_bonus_costs_no_move()
    {
        Open(2);
        Paint(0, new(1, 3), new(2, 3), new(3, 3), new(4, 3), new(5, 3));
        Tap(board.GetItem(3, 3));
        Wait("a rocket", () => board.items.Any(item => item is Rocket));
        Assert.Equal(11, manager.moves.value);

        var rocket = (Rocket)board.items.First(item => item is Rocket);
        // The direction is forced, because the row taken next must be the one the rocket clears.
        rocket.SetHorizontal(true);
        // Keeps the items themselves and not their cells, so they can still be asked after the row
        // has been cleared and refilled.
        Item[] row = board.GetRow(rocket.pos.y).Where(item => item != rocket).ToArray();
        int score = manager.score.value;
        Wait("rest", () => isQuiet);
        Tap(rocket);
        // An item hit in the current move carries that move's counter, which shows that the rocket
        // has reached each one in the row.
        Wait("the row's end", () => row.All(item => item.latestMoveCounter == manager.moveCounter));
        // What falls into the rocket's way goes too.
        Assert.True(manager.score.value >= score + 20 + row.Length * 10);
        // The group tapped before has left 11 moves, and the rocket must not lower that number.
        Assert.Equal(11, manager.moves.value);
    }

    [Fact]
    public void A_pinwheel_strikes_nothing_that_has_changed_its_colour_meanwhile()
    {
        Open(5);
        Item[] blocks = [.. new Vector2Int[] { new(0, 4), new(2, 4), new(4, 4), new(5, 2) }.Select(cell => board.GetItem(cell))];
        Paint(0, [.. blocks.Select(block => block.pos)]);
        // The first of the four painted blocks becomes the pinwheel, and the other three are its
        // possible targets.
        Tap(blocks[0].GetComponent<ItemTypeChanger>().SetPinwheel(true));
        Until("the first stroke", () => blocks[1..].Any(block => !block.gameObject.activeSelf), 300);
        // As when one is tapped away, and comes back from the pool as another.
        Item[] others = [.. blocks[1..].Where(block => block.gameObject.activeSelf)];
        foreach (Item other in others) other.Color = 5;
        // Three targets less the one already struck leaves two. Any other number would mean that
        // the strokes did not come one by one, and the rest of the test would prove nothing.
        Assert.Equal(2, others.Length);
        // Looks once before each of 60 steps, so a late stroke at a recoloured block shows up in
        // the frame after it lands.
        for (int i = 0; i < 60; i++, host.Step()) Assert.All(others, other => Assert.True(other.gameObject.activeSelf));
    }

    [Fact]
    public void The_hammer_hits_what_lies_where_one_tapped()
    {
        Open(5);
        Paint(0);
        Item tapped = board.GetItem(2, 4);
        BoostButton.ProceedBoost(BoostType.Hammer, tapped);
        // It goes before the blow falls, and may be somewhere else by then.
        tapped.DestroyItemStart(false, 0, false, "", false);
        // The blow has to fall between the 46th and the 50th frame. The item in the cell is read
        // just before and compared just after, so a changed timing of the hammer breaks this test.
        host.Step(46);
        Item there = board.GetItem(2, 4);
        Item[] beside = [.. board.items.Where(item => item != null && item.pos.x != 2)];
        host.Step(4);
        Assert.NotSame(there, board.GetItem(2, 4));
        // Order counts in this comparison, so it also fails when an item outside column 2 only
        // changes its place.
        Assert.Equal(beside, board.items.Where(item => item != null && item.pos.x != 2));
    }

    /// <summary>They come from the pool, into which both have gone.</summary>
    [Fact]
    public void A_bonus_earned_while_a_rocket_and_a_bomb_go_off_works()
    {
        Open(5);
        Paint(0);
        static Item Make(Item block, string kind) => block.GetComponent<ItemTypeChanger>().SetType(kind, true);
        // Sorts row by row and then by column: (3,2) gives 2 * 99 + 3 = 201 and comes before (0,3)
        // with 297. The choice below is therefore the same in each run.
        Item[] blocks = [.. board.items.Where(item => item != null && item.simpleItem).OrderBy(item => item.pos.y * 99 + item.pos.x)];
        // The right-hand neighbour must be a simple block too, since it becomes the bomb.
        Item first = blocks.First(item => blocks.Contains(board.GetItem(item.pos + new Vector2Int(1, 0))));
        Vector2Int at = first.pos;
        Item[] before = [Make(first, "Rocket"), Make(board.GetItem(at + new Vector2Int(1, 0)), "Bomb")];
        Tap(before[0]);
        Until("both to go", () => before.All(bonus => !bonus.gameObject.activeSelf), 300);
        // More than two cells away from the first in both directions, so that the new bonuses do
        // not lie right beside the blast.
        Item[] far = [.. blocks.Where(item => item.gameObject.activeSelf && item.pos.x > at.x + 2 && item.pos.y > at.y + 2).TakeLast(2)];
        Item[] earned = [Make(far[0], "Rocket"), Make(far[1], "Bomb")];
        // Holds only if the pool hands out the very same objects again. Without this the test
        // would not touch reused bonuses at all.
        Assert.Equal(before, earned);
        host.Step(180);
        // Whatever the first explosion still had running must not set off, hide or remove the
        // reused pair during the 180 frames.
        Assert.All(earned, bonus => Assert.True(board.items.Contains(bonus) && bonus.gameObject.activeSelf && !bonus.bonus.activated));
        // Bonuses that go off together write to this list, and those lines are no failure here.
        errors.Clear();
    }

    [Fact]
    public void A_ball_of_all_colours_belongs_to_the_groups_on_all_its_sides()
    {
        Open(20);
        Item ball = board.items.First(item => item != null && item.anyColor);
        Item[] beside = board.GetItemsCross(ball);
        // One neighbour gets colour 0 and the next colour 1, so the ball has to belong to groups
        // of different colours at once.
        Paint(0, beside[0].pos);
        beside[1].Color = 1;
        // The second colour was set after the groups had been worked out, so the game gets a frame
        // before they are read.
        host.Step();
        Assert.All(beside, block => Assert.Contains(manager.matches, group => group.items.Contains(block) && group.items.Contains(ball)));
        Tap(beside[1]);
        Assert.Equal(23, manager.moves.value);
    }

    [Fact]
    public void The_last_move_counts_and_the_win_comes_also_after_a_break()
    {
        Open(2);
        foreach (var goal in manager.targetObjects)
        {
            // Only the goal whose picture is that of colour 1 keeps a need, five pieces, and the
            // others drop to zero. The five blocks painted below then meet it exactly with the
            // last move.
            goal.Count = goal.TargetBind.sprites.Contains(board.items.First(item => item.Color == 1).sr[0].sprite) ? 5 : 0;
            goal.UpdateTarget();
        }
        manager.moves.SetValue(1);
        Paint(1, new(1, 3), new(2, 3), new(3, 3), new(4, 3), new(5, 3));
        Tap(board.GetItem(3, 3));
        Wait("the end", () => manager.GameState == GameState.PreWin);
        // The break falls between the decision and the win itself, and 100 frames pass in it, so
        // the way to the win must survive being suspended.
        Entry.Instance.Suspend();
        host.Step(100);
        Entry.Instance.Resume();
        Wait("the win", () => Entry.Instance.State() == GAME_STATE.FINISH);
        Assert.Equal(GameState.Win, manager.GameState);
    }

    [Theory]
    [InlineData(0, 4, 5)]    // finds nothing to strike, and goes when all else has come to rest
    [InlineData(3, 3, 0)]    // falls while it goes off
    public void The_board_is_full_when_the_win_comes(int x, int y, int color)
    {
        Open(5);
        board.GetItem(x, y).GetComponent<ItemTypeChanger>().SetPinwheel(true).Color = color;
        // Sets the state by hand, so the closing sequence starts with the pinwheel still on the
        // board and no move played.
        manager.GameState = GameState.PreWin;
        Wait("the win", () => manager.GameState == GameState.Win);
        host.Step(90);
        // Squares that nothing can move into may stay empty, and all others must hold an item.
        Assert.DoesNotContain(board.squares, square => square.CanMoveIn() && square._item == null);
        Assert.False(board.isFalling);
    }

    /// <summary>The client puts the game aside, and takes it out again.</summary>
    void Break()
    {
        Entry.Instance.Suspend();
        host.Step(30);
        Entry.Instance.Resume();
    }

    [Fact]
    public void A_break_changes_no_block_and_stops_nothing()
    {
        // Calls the opening that does not wait for a board, because the break has to come while
        // the level is still being prepared.
        Open("pimzozazizeve", 5);
        // Before the camera has begun to glide, and with the card of goals half away.
        Break();
        Wait("the card to go", () => manager.GameState != GameState.Prepare);
        Wait("a board to tap", () => manager.GameState == GameState.Playing);
        Assert.Null(FindObject<Popup>());

        Paint(0);
        Item left = board.GetItem(2, 4), right = board.GetItem(3, 4);
        left = left.GetComponent<ItemTypeChanger>().SetRocket(true);
        right = right.GetComponent<ItemTypeChanger>().SetRocket(true);
        // Cells are joined in board order and empty ones leave a gap, so a change of place, kind,
        // colour or rotation alters the text.
        string Look() => string.Join(" ", board.items.Select(item => item == null ? "" : item.name + item.Color + item.transform.localRotation));
        string before = Look();
        Break();
        Assert.Equal(before, Look());

        Tap(left);
        Wait("both rockets to fly", () => !left.gameObject.activeSelf && !right.gameObject.activeSelf);
        Break();
        // Quiet flags alone are not enough: the rockets' effects must be gone and each square that
        // takes items must be filled, or the break has cut something short.
        Wait("a full board", () => isQuiet && FindObject<BonusRocketEffectData>() == null && board.squares.All(cell => !cell.CanMoveIn() || cell._item != null));
        // Removes a single occurrence of this exact line, so a second one would stay in the list.
        errors.Remove("---------执行没有效果：4");
    }

    [Fact]
    public void Covers_and_obstacles_take_their_hits()
    {
        Open(6);
        Item frozen = board.GetItem(2, 5), beside = board.GetItem(3, 5);
        Paint(0, frozen.pos, beside.pos);
        Tap(frozen);
        Wait("the ice to break", () => frozen.overlapItem == null);
        // The hit is spent on the cover: the group of two was tapped, yet both blocks stay on the
        // board.
        Assert.True(board.items.Contains(frozen) && board.items.Contains(beside));

        Leave();
        Open(9);
        var snail = (Snail)board.items.First(item => item is Snail);
        for (int hits = 0; hits < 2; hits++)
        {
            Assert.Equal(2 - hits, snail.hp);
            // Read anew in each round, as the snail may lie elsewhere after the first hit.
            Vector2Int side = snail.pos + new Vector2Int(1, 0);
            // Two blocks beside it are one hit.
            Paint(0, side, side + new Vector2Int(0, 1), snail.pos + new Vector2Int(0, 1));
            // The painted cells are right of the snail, above it, and the corner that joins them.
            // Two of the three touch it, yet its points go only from 2 to 1, and in the second
            // round to 0.
            Tap(board.GetItem(side));
            Wait("rest", () => isQuiet && manager.matches.Count >= 0 && board.items.All(item => item == null || item.gameObject.activeSelf));
            host.Step(60);
        }
        Assert.DoesNotContain(snail, board.items);
    }

    [Fact]
    public void Slime_that_was_hit_does_not_spread_after_a_wrong_touch()
    {
        Open(11);
        Item slime = board.items.First(item => item is JellySpreading), beside = board.GetItemsCross(slime).First(near => near != null && near.simpleItem);
        Paint(0);
        var rocket = (Rocket)beside.GetComponent<ItemTypeChanger>().SetRocket(true);
        // Points the rocket at the slime: along the row if both share one, otherwise along the
        // column.
        rocket.SetHorizontal(rocket.pos.y == slime.pos.y);
        Tap(rocket);
        Wait("a hit", () => !slime.gameObject.activeSelf);
        // A resting block outside all groups makes the touch a wrong one, which must not wipe out
        // the note that slime was hit in this move.
        Tap(board.items.First(item => item != null && item.simpleItem && !item.falling && !manager.matches.Exists(group => group.items.Contains(item))));
        // Asked when the move ends.
        Assert.True(JellySpreading.jellyDestroyed);
    }

    [Fact]
    public void A_boost_that_ran_out_is_bought_or_given()
    {
        Open(5);
        GameManager game = GameManager.Instance;
        BoostButton hammer = Array.Find(FindObjects<BoostButton>(), button => button.boostType == BoostType.Hammer);
        hammer.Count = 0;
        game.coins.SetValue(5);
        hammer.SpendBoostGame();
        var shop = FindObject<BoostShop>();
        shop.BuyBoost();
        // Five coins do not pay for the boost, so neither stock nor coins change.
        Assert.Equal((0, 5, 0), (Preferences.GetInt("Hammer"), game.coins.value, game.boostTypesGame.Count));

        host.Step(2);
        FindObject<ShopPopup>().OnRewarded();
        // The reward adds 25 to the 5 coins.
        Assert.Equal(30, game.coins.value);
        game.coins.SetValue(45);
        host.Step(2);
        // What lies on top.
        Assert.True(MiniGames.GoBack());
        Wait("the shop in front", () => FindObjects<Popup>().Length == 1);
        Button buy = shop.transform.Find("buy").GetComponent<Button>();
        // The second touch comes while the shop closes.
        for (int touch = 0; touch < 2; touch++) Tap(buy);
        Wait("the shop to close", () => shop == null);
        // One purchase takes 20 of the 45 coins and gives three hammers. Had the second touch
        // counted as well, 5 coins would be left.
        Assert.Equal((3, 25), (hammer.Count, game.coins.value));
        foreach (Popup open in FindObjects<Popup>()) open.Hide();
        // Also waits until nothing of the interface lies under the pointer, since it would catch
        // the tap meant for the board.
        Wait("a bright board", () => FindObject<Popup>() == null && !CanvasExtensions.IsPointerOverUIObject());

        hammer.SpendBoostGame();
        Item hit = board.GetItem(4, 4);
        Tap(hit);
        Wait("the blow", () => !board.items.Contains(hit));
        Assert.Equal((2, 15), (hammer.Count, manager.moves.value));

        hammer.SpendBoostGame();
        // The stored number drops as soon as the hammer is taken up, from 2 to 1, and leaving the
        // level without a blow puts it back.
        Assert.Equal(1, Preferences.GetInt("Hammer"));
        Leave();
        // Taken, but not used.
        Assert.Equal(2, Preferences.GetInt("Hammer"));
    }

    [Fact]
    public void A_level_that_does_not_exist_is_lost()
    {
        scripts.Run("require('hub').play('pimzozazizeve', 99)");
        Until("the loss", () => errors.Count > 0);
        Expect("There is no level 99");
        Assert.Equal(GAME_STATE.FINISH, Entry.Instance.State());
    }

    /// <summary>Prefers what the goals ask for, and bonuses; looks no move ahead.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(19)]
    public void A_simple_mind_wins(int level)
    {
        // Each attempt has its own luck, so a lost one is not simply repeated.
        for (int attempt = 1; attempt <= 4; attempt++)
        {
            Open(level, luck: attempt);
            while (Entry.Instance.State() == GAME_STATE.PLAYING)
            {
                // Waits for 15 calm frames in a row. A frame in which something moves, the state
                // is not Playing or no move is left sets the count back to 0, and the end of the
                // level breaks the wait.
                for (int still = 0; still < 15 && Entry.Instance.State() == GAME_STATE.PLAYING; still = isQuiet && manager.GameState == GameState.Playing && manager.moves.value > 0 ? still + 1 : 0) host.Step();
                if (Entry.Instance.State() != GAME_STATE.PLAYING) break;
                Item bonus = Array.Find(board.items, item => item != null && item.bonus != null);
                if (bonus != null) Tap(bonus);
                else if (manager.matches.Count > 0) Tap(manager.matches.MaxBy(Worth).items[0]);
            }
            // Two bonuses that go off together write fixed lines to the log of errors.
            errors.RemoveAll(line => line == "两个炸弹" || line.StartsWith("---------执行没有效果："));
            if (manager.GameState == GameState.Win) return;
            Leave();
        }
        Assert.Fail("Lost four times");
    }

    static bool IsWanted(Item item) => item != null && manager.targetObjects.Exists(goal => !goal.done && goal.TargetBind.sprites.Contains(item.sr[0].sprite));
    /// <summary>
    /// Each block counts 1, a wanted one 2 more, and one beside a wanted obstacle 3 more. Four
    /// wanted blocks, one of them at such an obstacle, give 4 + 8 + 3 = 15. Two blocks at the same
    /// obstacle both count.
    /// </summary>
    static int Worth(Matches group) => group.items.Length + 2 * group.items.Count(IsWanted) + 3 * group.items.Count(item => board.GetItemsCross(item).Any(near => near != null && near.nonColoredObstacle && IsWanted(near)));
}
