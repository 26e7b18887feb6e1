/*
 * Plays fallingunblock by dragging cats and compares the board with CatShelf, which counts the
 * rules by itself. Look copies the live board into such a shelf, the same push is made on both,
 * and after UntilMyTurn they have to agree. Other tests cover the lesson, starting anew, a level
 * opened over a won one, and timers. CatLineTests checks planned lines without opening a level.
 */
using FallingUnblock;
using vusk;
using Cat = Games.Tests.CatShelf.Cat;

namespace Games.Tests;

public class FallingUnblockTests : ClientTest
{
    static PlayingController board => PlayingController.instance;

    void Open(int level) => Open("fallingunblock", level);

    /// <summary>
    /// Returns without a word when the turn comes, when the level is over or after 900 frames, so
    /// callers check the state themselves.
    /// </summary>
    void UntilMyTurn()
    {
        for (int frames = 0; frames < 900 && board.currentGameState != GameState.PLAY && state == GAME_STATE.PLAYING; frames++) host.Step();
    }

    /// <summary>What stands on the shelves now, and waits below them.</summary>
    internal static CatShelf Look() => new(PlayingController.gridWidth, PlayingController.gridHeight)
    {
        score = board.currentScore,
        cats = BlockController.instance.blocksInBoard.FindAll(block => !block.Destroy).ConvertAll(block =>
            new Cat(block.GetIntPositionX, (int)MathF.Floor(block.transform.position.y + 0.6f), block.blockType, block.BlockSpecial, block.colorID == 6)),
    };

    /// <summary>
    /// x is the cell for the cat's left end and may be a fraction, as a shaky hand has it.
    /// </summary>
    void Drag(Cat cat, float x)
    {
        Vector2 Point(float at) => board.GameCamera.WorldToScreenPoint(new Vector3(at, cat.y, 0));
        // The cat is held by its middle: one of width 3 at x = 1 is touched at 2, and a drag to x
        // = 4 ends at 5.
        float middle = (cat.width - 1) / 2f;
        Drag(Point(cat.x + middle), Point(x + middle), frames: 1);
    }

    /// <summary>
    /// Leaves out the cats that wait below the shelves, and puts the others in a fixed order, so
    /// that the order of the board's own list does not matter.
    /// </summary>
    static IEnumerable<Cat> Sorted(IEnumerable<Cat> cats) => cats.Where(cat => cat.y >= 0).OrderBy(cat => (cat.y, cat.x));

    /// <summary>Each push ends as a plain count of the rules says, on both boards, with and without rainbows.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(11)]
    public void A_shaky_hand_wins_and_each_push_does_what_the_rules_say(int level)
    {
        var random = new Random(level);
        Open(level);
        UntilMyTurn();
        for (int pushes = 0; pushes < 60 && state == GAME_STATE.PLAYING; pushes++)
        {
            CatShelf shelf = Look();
            (Cat cat, int x) = shelf.Best(1);
            // Up to 0.4 of a cell beside the goal, less than half, so x stays the nearest cell and
            // the shelf can push to x exactly.
            Drag(cat, x + random.NextSingle() * 0.8f - 0.4f);
            shelf.Push(cat, x);
            UntilMyTurn();
            Assert.Equal(shelf.score, board.currentScore);
            // Places are compared only if the count leaves a cat above the lowest row and the
            // level goes on; otherwise the score alone is.
            if (shelf.cats.Exists(cat => cat.y >= 1) && state == GAME_STATE.PLAYING) Assert.Equal(Sorted(shelf.cats), Sorted(Look().cats));
            // BlocksInGame is indexed by x: each block has to be listed under the column it names
            // as its own.
            for (int line = 0; line < board.BlocksInGame.Count; line++)
                Assert.All(board.BlocksInGame[line].blocks, block => Assert.True(block != null && block.X_InBoard == line));
        }
        Assert.Equal((GAME_STATE.FINISH, true), (state, board.currentScore >= FallingUnblockEnter.Instance.goal));
    }

    [Fact]
    public void A_cat_that_is_touched_while_others_still_move_follows_the_finger()
    {
        Open(4);
        UntilMyTurn();
        (Cat cat, int x) = Look().Pushes().First(push => Math.Abs(push.x - push.cat.x) == 1);
        Vector2 Point(float at) => board.GameCamera.WorldToScreenPoint(new Vector3(at + (cat.width - 1) / 2f, cat.y, 0));
        // Press and move both happen while the board waits. Once it is back in PLAY, the cat must
        // be under the finger without another move.
        board.SetStateGame(GameState.WATING);
        hand.Press(Point(cat.x), after: 3);
        hand.Move(Point(x), after: 3);
        board.SetStateGame(GameState.PLAY);
        Assert.Equal(x, board.selectedBlock.transform.position.x, 0.1f);
        hand.Lift(after: 2);
        Assert.Equal(1, FallingUnblockEnter.Instance.moves);
    }

    /// <summary>Its lines are made for an empty board: a lesson that went on in the middle would never end.</summary>
    [Fact]
    public void A_lesson_that_is_begun_anew_begins_with_its_first_cat_also_before_there_is_a_board()
    {
        Open(1);
        // Comes before the first turn, when the board is not ready yet.
        FallingUnblockEnter.Instance.Reset();
        UntilMyTurn();
        // The second round shows that the lesson again takes the same first push after being begun
        // anew.
        for (int round = 0; round < 2; round++)
        {
            // Neither the right cat in a wrong place nor a wrong one in the right place.
            List<Cat> before = Look().cats;
            Drag(new Cat(3, 1, 3), 4);
            host.Step(30);
            Drag(new Cat(2, 0, 3), 5);
            Assert.Equal(GameState.PLAY, board.currentGameState);
            Assert.Equal(before, Look().cats);
            // The numbers are x, y and width. Only this cat, moved from 3 to 5, takes the lesson
            // further.
            Drag(new Cat(3, 1, 3), 5);
            UntilMyTurn();
            Assert.Equal((16, true), (board.currentScore, BlockController.instance.Tutorial_step_2));
            host.Step(5);
            FallingUnblockEnter.Instance.Reset();
            // Nothing points at cats that are going.
            Assert.DoesNotContain(FindObject<GridEffect>().blocksGridType2, frame => frame.activeSelf);
            // Again while the old board still crumbles: it changes nothing.
            host.Step(60);
            FallingUnblockEnter.Instance.Reset();
            host.Step(61);
            Assert.Equal(0, board.currentScore);
            UntilMyTurn();
        }
    }

    /// <summary>Or whoever only begins anew, again and again, would win.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(11)]
    public void A_new_board_brings_no_points(int level)
    {
        Open(level);
        for (int boards = 0; boards < 12; boards++)
        {
            UntilMyTurn();
            // The number of the round stands on both sides only to show in the message of a
            // failure.
            Assert.Equal((boards, GameState.PLAY, 0), (boards, board.currentGameState, board.currentScore));
            FallingUnblockEnter.Instance.Reset();
        }
    }

    [Fact]
    public void A_level_opened_over_a_won_one_is_not_won_with_it()
    {
        Open(4);
        UntilMyTurn();
        GameController.instance.GameWin();
        FallingUnblockEnter game = FallingUnblockEnter.Instance;
        // Opens level 5 on the same game object without leaving the won level, and the frames
        // after it give a late end of that level time to show.
        Ostrel.Script.MiniGames.Open(game, 5, game.loader, game.messager);
        host.Step(150);
        Assert.Equal((GAME_STATE.PLAYING, GameState.PLAY), (state, board.currentGameState));
    }

    [Fact]
    public void Timers_of_one_key_end_together_also_those_of_this_frame()
    {
        var rung = new List<string>();
        // At 60 frames a second this rings after 6 + 54 frames. The 120 paused frames do not
        // count, so 59 more are too few and the next 2 bring the second ring.
        Timer looped = Timer.Register(1, () => rung.Add("looped"), "bell", isLooped: true);
        Timer.Register(0.5f, () => rung.Add("old"), "game");
        host.Step(6);
        Timer.Register(0.1f, () => rung.Add("new"), "game");
        // "old" has waited 6 frames, and "new" was registered in this very frame; neither may ring
        // in the frames that follow.
        Timer.CancelAllRegisteredTimersByKey("game");
        host.Step(54);
        looped.Pause();
        host.Step(120);
        looped.Resume();
        host.Step(59);
        Assert.Equal(["looped"], rung);
        host.Step(2);
        Assert.Equal((2, false), (rung.Count, looped.isDone));
        Timer.Destory();
        // Longer than one round of the looped timer, which would ring a third time if it still
        // ran.
        host.Step(70);
        Assert.Equal(2, rung.Count);
    }
}

public class CatLineTests
{
    /// <summary>A full line would break by itself, and a cat longer than its template could not be made.</summary>
    [Theory]
    [InlineData(8, 4)]
    [InlineData(10, 5)]
    public void A_new_line_has_a_gap_and_its_cats_lie_side_by_side(int width, int longest)
    {
        Chance.Seed(1);
        int special = 0;
        for (int i = 0; i < 2000; i++)
        {
            List<PlannedBlock> line = PlannedBlock.Line(width, 49);
            int end = 0;
            foreach (PlannedBlock cat in line)
            {
                // Each cat starts no earlier than the one before it ends, so the line is in order
                // from left to right and nothing overlaps.
                Assert.True(cat.start >= end && cat.width >= 1 && cat.width <= longest);
                end = cat.start + cat.width;
            }
            // A sum above 0 and below the width means at least one cat and at least one free cell.
            Assert.True(end <= width && line.Sum(cat => cat.width) is var sum && sum > 0 && sum < width);
            special += line.Count(cat => cat.isSpecial);
        }
        // About one special cat for every two of the 2000 lines.
        Assert.InRange(special, 930, 1070);
    }
}
