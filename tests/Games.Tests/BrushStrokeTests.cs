using BrushStrokeEnter;
using Dir = BrushStrokeEnter.LevelEnter.Dir;

namespace Games.Tests;

/// <summary>Every cell painted in one stroke.</summary>
public class BrushStrokeTests : ClientTest
{
    [Fact]
    public void Every_level_can_be_painted()
    {
        for (int number = 1; number <= 10; number++)
        {
            Open("brushstroke", number);
            LevelEnter level = FindObject<LevelEnter>();
            while (level.FindWayOn(out Dir way) && way != Dir.None)
            {
                level.Move(way);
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
        foreach (Dir way in new[] { Dir.Down, Dir.Right, Dir.Up, Dir.Left, Dir.Down, Dir.Right, Dir.Up, Dir.Right, Dir.Down, Dir.Left })
        {
            level.Move(way);
            host.Step(15);
        }
        float largest = 0, still = 0.74f;
        for (int i = 0; i < 50; i++, host.Step()) largest = Math.Max(largest, level.transform.Find("Canvas/restart").localScale.x);
        Assert.InRange(largest, still * 1.2f, still * 1.4f);
        // A hand takes the last slide back, and goes once the player does.
        Assert.True(HasHand(level));
        level.Move(Dir.Up);
        host.Step(2);
        Assert.False(HasHand(level));
        Leave();
    }

    static bool HasHand(LevelEnter level) => level.GetComponentsInChildren<TweenPlayer>().Any(hand => hand.name.StartsWith("way"));

    [Fact]
    public void On_the_first_board_a_hand_leads_from_each_corner()
    {
        Open("brushstroke");
        LevelEnter level = FindObject<LevelEnter>();
        foreach (Dir way in new[] { Dir.Right, Dir.Down, Dir.Left, Dir.Up, Dir.Right })
        {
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

    [Fact]
    public void A_player_who_thinks_for_long_sees_the_next_swipe_or_the_way_back()
    {
        Open("brushstroke", 2);
        LevelEnter level = FindObject<LevelEnter>();
        // Up is the only good beginning.
        level.Move(Dir.Down);
        Assert.False(HasHand(level));
        host.StepSeconds(16);
        Assert.True(HasHand(level));
        level.Move(Dir.Up);
        host.Step(15);
        Assert.Equal(0, BrushStrokeEnter.BrushStrokeEnter.Instance.moves);
        Assert.True(level.FindWayOn(out Dir next) && next == Dir.Up);
        // Back on the way, he need not wait as long again.
        host.StepSeconds(1);
        Assert.True(HasHand(level));
        Leave();
    }
}
