/*
 * Plays the painting game through its level object and its two pots, and checks that levels can be
 * finished and that hands and pots help at the right moment. Tests open a level, slide with Move
 * or touch the pots, then step the host so the slide ends before they look. The guiding hand is
 * recognised by HasHand, the pots are reached through Pot, and the enter instance tells the state
 * and the number of moves.
 */
using BrushStrokeEnter;
using Dir = BrushStrokeEnter.LevelEnter.Dir;

namespace Games.Tests;

/// <summary>Every cell painted in one stroke.</summary>
public class BrushStrokeTests : ClientTest
{
    [Fact]
    public void Every_level_can_be_painted()
    {
        for (int number = 1; number <= 16; number++)
        {
            Open("brushstroke", number);
            LevelEnter level = FindObject<LevelEnter>();
            // Asks the level itself for each next slide. If it knows none before the board is
            // full, the loop ends and the check for FINISH fails.
            while (level.FindWayOn(out Dir way) && way != Dir.None)
            {
                level.Move(way);
                // The slide has to end before the next way is asked for.
                host.Step(15);
            }
            host.StepSeconds(1);
            Assert.True(BrushStrokeEnter.BrushStrokeEnter.Instance.State() == vusk.GAME_STATE.FINISH, "level " + number + " is not painted");
            Leave();
        }
    }

    [Fact]
    public void A_stuck_player_who_slides_in_vain_still_sees_the_way_out()
    {
        Open("brushstroke", 2);
        LevelEnter level = FindObject<LevelEnter>();
        foreach (Dir way in new[] { Dir.Left, Dir.Down, Dir.Right, Dir.Down, Dir.Left, Dir.Up, Dir.Right })
        {
            level.Move(way);
            host.Step(15);
        }
        float largest = 0;
        // Takes the greatest size over 50 frames, because the undo pot swells and shrinks and a
        // single look could hit it at rest.
        for (int i = 0; i < 50; i++, host.Step()) largest = Math.Max(largest, Pot(level, "undo").localScale.x);
        Assert.InRange(largest, 1.15f, 1.25f);
        // A hand takes the last slide back, and goes once the player does.
        Assert.True(HasHand(level));
        hand.Tap(Pot(level, "undo").Find("sign").position);
        host.Step(2);
        Assert.False(HasHand(level));
        host.Step(35);
        Assert.Equal(1, Pot(level, "undo").localScale.x, 0.01f);
        Leave();
    }

    [Fact]
    public void One_pot_takes_a_slide_back_and_one_shows_the_next()
    {
        Open("brushstroke", 5);
        LevelEnter level = FindObject<LevelEnter>();
        Vector2 undo = Pot(level, "undo").Find("sign").position, hint = Pot(level, "hint").Find("sign").position;
        // Nothing has been done yet, so this undo has nothing to take back and must not disturb
        // the slide that follows.
        hand.Tap(undo);
        level.Move(Dir.Down);
        host.Step(30);
        Assert.False(HasHand(level));
        hand.Tap(hint);
        host.Step(2);
        Assert.True(HasHand(level));
        hand.Tap(undo);
        host.Step(30);
        // One slide and one undo: the count goes back to 0 instead of rising to 2.
        Assert.Equal(0, BrushStrokeEnter.BrushStrokeEnter.Instance.moves);
        // A swipe that begins and ends on a pot is a swipe.
        hand.Press(undo, after: 2);
        for (int i = 1; i < 4; i++) hand.Move(undo + new Vector2(i * 10, 0), after: 2);
        hand.Lift(undo + new Vector2(30, 0), after: 30);
        // Taken as a tap on undo, the gesture would leave moves at 0; the 1 shows that it became a
        // slide to the right.
        Assert.Equal(1, BrushStrokeEnter.BrushStrokeEnter.Instance.moves);
        Leave();
    }

    static Transform Pot(LevelEnter level, string name) => level.transform.Find("Canvas/pots/" + name);
    /// <summary>
    /// Inactive children are not searched, so a hidden hand counts as none.
    /// </summary>
    static bool HasHand(LevelEnter level) => level.GetComponentsInChildren<TweenPlayer>().Any(hand => hand.name.StartsWith("way"));

    [Fact]
    public void On_the_first_board_a_hand_leads_from_each_corner()
    {
        Open("brushstroke");
        LevelEnter level = FindObject<LevelEnter>();
        foreach (Dir way in new[] { Dir.Right, Dir.Down, Dir.Left, Dir.Up, Dir.Right })
        {
            // The hand needs a moment to come, but must be gone within 2 frames of the slide.
            // After the fifth slide the same wait brings none.
            host.StepSeconds(1.5f);
            Assert.True(HasHand(level));
            level.Move(way);
            host.Step(2);
            Assert.False(HasHand(level));
        }
        host.StepSeconds(1.5f);
        Assert.False(HasHand(level));
        Leave();
    }

    /// <summary>
    /// The last number is the wait in seconds for the hand, checked half a second before and after:
    /// level 3 shows none at 0.5 and one at 1.5, level 8 none at 14.7 and one at 15.7.
    /// </summary>
    [Theory]
    [InlineData(3, Dir.Up, 1)]
    [InlineData(8, Dir.Up, 15.2f)]
    public void A_player_on_a_wrong_way_sees_the_way_back_at_once_or_after_long_thought(int number, Dir wrong, float patience)
    {
        Open("brushstroke", number);
        LevelEnter level = FindObject<LevelEnter>();
        level.Move(wrong);
        host.StepSeconds(patience - 0.5f);
        Assert.False(HasHand(level));
        host.StepSeconds(1);
        Assert.True(HasHand(level));
        // Opposite directions add up to 5, so this is the way back. It undoes the wrong slide,
        // which is why moves returns to 0.
        level.Move((Dir)(5 - (int)wrong));
        host.Step(15);
        Assert.Equal(0, BrushStrokeEnter.BrushStrokeEnter.Instance.moves);
        Assert.True(level.FindWayOn(out Dir next) && next != wrong);
        // Back on the way, he need not wait as long again.
        host.StepSeconds(1);
        Assert.True(HasHand(level));
        Leave();
    }
}
