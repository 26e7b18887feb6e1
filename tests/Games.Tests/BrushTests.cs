/*
 * Proves that the painting levels have an answer by searching for one, then plays it in the real
 * game. Solve works on a copy of the cells with its own rules for sliding, so the replay also
 * shows that these rules agree with those of LevelEnter. The other tests check the hand and the
 * restart button that help a player. Levels are started and left through the hub script, and a
 * test waits for PLAYING before it touches the level.
 */
using BrushStrokeEnter;
using Dir = BrushStrokeEnter.LevelEnter.Dir;

namespace Games.Tests;

public class BrushTests : ClientTest
{
    static readonly (Dir way, int x, int y)[] ways = [(Dir.Left, -1, 0), (Dir.Up, 0, -1), (Dir.Down, 0, 1), (Dir.Right, 1, 0)];

    /// <summary>Slides that paint the whole board, found by trying. Cells are those of the levels: 1 free, 2 painted, 3 a block.</summary>
    static List<Dir> Solve(int[] cells, int x, int y, Dir last, HashSet<string> seen)
    {
        // Nothing free and no block left: the empty list means solved, while null means that no
        // way leads on from here.
        if (!cells.Any(cell => cell is 1 or 3)) return [];
        // A place with the same cells has been tried before; without this the search would repeat
        // whole branches.
        if (!seen.Add(x + " " + y + " " + string.Concat(cells))) return null;
        foreach ((Dir way, int dx, int dy) in ways)
        {
            // The other way takes the last slide back.
            if (last != Dir.None && (int)last + (int)way == 5) continue;
            // Each direction gets its own copy, so a failed try leaves the cells of the caller
            // untouched.
            int[] after = [.. cells];
            (int toX, int toY) = (x, y);
            // Index of the next cell in the row-by-row 8 by 8 board, or -1 beyond the border: from
            // x 2, y 1 to the right it is 3 + 8 = 11.
            int Ahead() => toX + dx is < 0 or > 7 || toY + dy is < 0 or > 7 ? -1 : toX + dx + 8 * (toY + dy);
            // Paints free cells up to a painted one, a block or the border. In the row 2 1 1 3 a
            // slide to the right paints two cells and stops before the block.
            for (; Ahead() >= 0 && after[Ahead()] == 1; (toX, toY) = (toX + dx, toY + dy)) after[Ahead()] = 2;
            bool breaks = Ahead() >= 0 && after[Ahead()] == 3;
            // The push turns the block into a free cell, which still has to be painted by a later
            // slide.
            if (breaks) after[Ahead()] = 1;
            bool moves = toX != x || toY != y;
            if (!moves && !breaks) continue;
            // A push that breaks a block without moving keeps the old last direction, since there
            // is no new slide to take back.
            if (Solve(after, toX, toY, moves ? way : last, seen) is { } rest) return [way, .. rest];
        }
        return null;
    }

    [Fact]
    public void Every_level_can_be_painted()
    {
        for (int number = 1; number <= 10; number++)
        {
            scripts.Run("require('hub').play('brushstroke', " + number + ")");
            Until("level " + number, () => BrushStrokeEnter.BrushStrokeEnter.Instance.State() == vusk.GAME_STATE.PLAYING);
            LevelEnter level = FindObject<LevelEnter>();
            int[] cells = [.. Enumerable.Range(0, 64).Select(i => level.GetNum(i % 8, i / 8))];
            // Before the first slide the painted cell is where the player stands; column and row
            // are the remainder and quotient by 8.
            int start = System.Array.IndexOf(cells, 2);
            List<Dir> answer = Solve(cells, start % 8, start / 8, Dir.None, []);
            Assert.True(answer is not null, "level " + number + " has no answer");
            foreach (Dir way in answer)
            {
                level.Move(way);
                host.Step(15);
            }
            host.StepSeconds(1);
            Assert.True(BrushStrokeEnter.BrushStrokeEnter.Instance.State() == vusk.GAME_STATE.FINISH, "the answer of level " + number + " was not enough");
            scripts.Run("require('hub').back()");
        }
    }

    [Fact]
    public void A_stuck_player_who_slides_in_vain_still_sees_the_way_out()
    {
        scripts.Run("require('hub').play('brushstroke', 2)");
        Until("level 2", () => BrushStrokeEnter.BrushStrokeEnter.Instance.State() == vusk.GAME_STATE.PLAYING);
        LevelEnter level = FindObject<LevelEnter>();
        foreach (Dir way in new[] { Dir.Down, Dir.Right, Dir.Up, Dir.Left, Dir.Down, Dir.Right, Dir.Up, Dir.Right, Dir.Down, Dir.Left })
        {
            level.Move(way);
            host.Step(15);
        }
        float largest = 0, still = 0.74f;
        // The button rests at 0.74 and pulses, so its peak over 50 frames is measured: it must lie
        // between 0.888 and 1.036.
        for (int i = 0; i < 50; i++, host.Step()) largest = Math.Max(largest, level.transform.Find("Canvas/restart").localScale.x);
        Assert.InRange(largest, still * 1.2f, still * 1.4f);
        // A hand takes the last slide back, and goes once the player does.
        Assert.True(HasHand(level));
        // Up is the opposite of Down, the last slide but one in the list.
        level.Move(Dir.Up);
        host.Step(2);
        Assert.False(HasHand(level));
        scripts.Run("require('hub').back()");
    }

    static bool HasHand(LevelEnter level) => level.GetComponentsInChildren<TweenPlayer>().Any(hand => hand.name.StartsWith("way"));

    [Fact]
    public void On_the_first_board_a_hand_leads_from_each_corner()
    {
        scripts.Run("require('hub').play('brushstroke', 1)");
        Until("level 1", () => BrushStrokeEnter.BrushStrokeEnter.Instance.State() == vusk.GAME_STATE.PLAYING);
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
        scripts.Run("require('hub').back()");
    }
}
