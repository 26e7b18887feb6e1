/*
 * Drives the ballsmash game with a pressed or lifted finger and checks how walls, the lesson, fire
 * and reloading behave. Press and Wait carry most tests: a test waits for a certain position of
 * ball and tower, changes the finger, then waits for the outcome. SmashPlayer supplies the look
 * ahead at the next pieces and also plays whole levels. The flag knowsLesson is static and
 * outlives a test, so it is cleared before and after each one.
 */
using BallSmash;
using vusk;

namespace Games.Tests;

public class BallSmashTests : ClientTest
{
    static BallSmashEnter game => BallSmashEnter.Instance;
    static BallMover ball => Game.Instance.m_ballMover;

    // A try at level 1 changes what the next one is told.
    public BallSmashTests() => BallSmashLevelEnter.knowsLesson = false;

    public override void Dispose()
    {
        BallSmashLevelEnter.knowsLesson = false;
        base.Dispose();
    }

    void Open(int level)
    {
        Open("ballsmash", level);
        host.Step(40);
    }

    void Press(bool on)
    {
        if (on) hand.Press(new Vector2(540, 700), after: 1);
        else hand.Lift(after: 1);
    }

    /// <summary>
    /// Gives the condition 600 frames to come true.
    /// </summary>
    void Wait(Func<bool> holds) => Until("what the test waits for", holds, frames: 600);

    [Fact]
    public void A_file_lists_the_layers_from_the_top()
    {
        (List<List<int>> bricks, string shape) = LevelFile.Read("id,shape,walls\n1,disc,\"0,1\"\n\n2,star,\"1,0,0\"\n");
        Assert.Equal("disc", shape);
        // The quotes keep the commas of a list inside one column, the empty line is skipped, and
        // the first row comes first.
        Assert.Equal([[0, 1], [1, 0, 0]], bricks);
    }

    [Fact]
    public void A_wall_forgives_a_short_touch_after_a_fall_and_nothing_else()
    {
        Open(3);
        // Waits for a wall among the next twenty pieces. The margin grows with the index, because
        // a piece farther down is reached later and the tower has turned on by then.
        Wait(() => SmashPlayer.Next(20).Index().Any(next => SmashPlayer.IsWall(next.Item, 0.1f + next.Index * SmashPlayer.Falling, -0.1f)));
        Press(true);
        Wait(() => ball.isStopped);
        // Remembered for the whole test: neither the short touch on the wall nor the two later
        // presses may raise it.
        int broken = Game.Instance.m_numKilled;
        Assert.True(broken > 0);
        Assert.Contains(SmashPlayer.Next(1)[0].GetComponentsInChildren<InqDot>(), blot => blot.GetComponentInParent<FigurePart>().m_wall);
        Press(false);
        host.Step(20);
        Assert.Equal((GAME_STATE.PLAYING, broken), (game.State(), Game.Instance.m_numKilled));

        // Nor does it harm who lets go before the ball is there.
        Wait(() => ball.transform.position.y > ball.LastKillPos.y + 0.6f && SmashPlayer.IsWall(SmashPlayer.Next(1)[0], 0.15f, 0));
        Press(true);
        Press(false);
        host.Step(20);
        Assert.Equal((GAME_STATE.PLAYING, broken), (game.State(), Game.Instance.m_numKilled));

        // The next press meets the wall before anything else breaks.
        Wait(() => SmashPlayer.IsWall(SmashPlayer.Next(1)[0], 0.1f, -0.15f));
        Press(true);
        Wait(() => game.State() == GAME_STATE.FINISH);
        Assert.Equal(broken, Game.Instance.m_numKilled);
    }

    [Fact]
    public void The_bar_leads_to_the_next_level_and_in_the_last_one_to_a_flag()
    {
        // The script's number arrives as a boxed double and must be unboxed as such before the
        // cast to int.
        int last = (int)(double)scripts.Run("return require('games').named('ballsmash').levels")[0];
        for (int level = last - 1; level <= last; level++)
        {
            Open(level);
            GameUI ui = Game.Instance.m_ui.m_gameUI;
            // The level is part of both tuples so that a failure names it.
            Assert.Equal((level, level < last, level == last), (level, ui.m_txtNumR.enabled, ui.flag.activeSelf));
        }
    }

    [Fact]
    public void Time_stands_for_the_lesson_once()
    {
        Open(1);
        Press(true);
        Wait(() => Clock.timeScale == 0);
        Press(false);
        Leave();

        Open(1);
        Press(true);
        // Ends on whichever comes first, enough broken pieces or a stopped clock; the next line
        // tells which it was.
        Wait(() => Game.Instance.m_numKilled > 15 || Clock.timeScale == 0);
        Assert.Equal(1, Clock.timeScale);
    }

    [Fact]
    public void A_tower_that_is_left_for_a_new_one_ends_nothing_while_that_loads()
    {
        Open(3);
        Action<string, Action<EngineObject>> loader = game.loader;
        Action load = null;
        // The replacement loads nothing and keeps the request in load. The game thus stays in
        // LOADING for as long as the test wants.
        game.loader = (path, arrived) => load = () => loader(path, arrived);
        Press(true);
        game.Reset();
        // The finger is still down, so the old tower would have 300 frames to end the game if it
        // still counted.
        host.Step(300);
        Assert.Equal(GAME_STATE.LOADING, game.State());
        game.loader = loader;
        // Now the kept request runs through the real loader.
        load();
        Until("the new tower", () => game.State() == GAME_STATE.PLAYING, frameSeconds: 0);
        // The finger has been down since before the reset, so it is lifted to make the next press
        // a new one.
        Press(false);
        Press(true);
        Wait(() => game.State() == GAME_STATE.FINISH);
    }

    [Fact]
    public void Fire_burns_through_walls_and_its_lesson_stops_no_finger_that_is_down()
    {
        Open(2);
        Press(true);
        Wait(() => Game.Instance.m_ball.IsFireMode);
        host.Step(10);
        Assert.Equal((1, true), (Clock.timeScale, BallSmashLevelEnter.Ins.guideTrans.GetChild(3).gameObject.activeSelf));
        Wait(() => Game.Instance.m_finished);
        // The win is known while the state is still PLAYING; FINISH follows later.
        Assert.Equal((GAME_STATE.PLAYING, true), (game.State(), game.isWon));
        Wait(() => game.State() == GAME_STATE.FINISH);
        Assert.Equal(70, Game.Instance.m_numKilled);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    [InlineData(17)]
    [InlineData(30)]
    public void A_hand_that_is_a_little_late_gets_to_the_bottom(int level)
    {
        int tries = 1;
        // Each try gets a new player, and running out of time counts as a failure too. The sixth
        // try may still win; when it fails, tries becomes 7 and the test ends.
        for (var player = new SmashPlayer(); Play("ballsmash", level, _ => player.Look() ? new Vector2(540, 700) : null, seconds: 70) != true; player = new SmashPlayer()) Assert.True(++tries <= 6, "never");
    }
}
