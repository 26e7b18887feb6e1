using DovoriDozezoriEnter;

namespace Games.Tests;

public class AssassinTests : ClientTest
{
    const string Name = "dovoridozezori";
    static readonly Vector2 middle = new(540, 960);

    /// <summary>As quick as a thumb.</summary>
    void Swipe(int way)
    {
        Vector3 to = Facing.Ways[way] * 260;
        Drag(middle, middle + new Vector2(to.x, to.z), frames: 7, after: 2);
    }

    bool? Play(int level, string record = null, int luck = 1)
    {
        var player = new AssassinPlayer(level, Swipe, frames => host.Step(frames));
        return Play(Name, level, () =>
        {
            // The first lesson goes on with its swipe, the others with a touch.
            if (RunDlg.instance != null && RunDlg.instance.teach.activeInHierarchy)
                if (level == 1) Swipe(2);
                else Tap(middle, after: 5);
            else player.Move();
        }, record, luck, seconds: 120);
    }

    [Theory]
    [MemberData(nameof(Levels), 12)]
    public void Who_looks_first_wins(int level) => Assert.True(Play(level, level == 3 ? Name + "-win" : null));

    /// <summary>The first two levels teach, and nobody can lose there.</summary>
    [Theory]
    [InlineData(3), InlineData(6), InlineData(9), InlineData(12)]
    public void Neither_idle_hands_nor_two_that_go_to_and_fro_win(int level)
    {
        Assert.NotEqual(true, Play(Name, level, () => host.Step(10), seconds: 20));
        foreach ((int one, int other) in new[] { (0, 1), (2, 3), (2, 2), (3, 1) })
        {
            int moves = 0;
            Assert.NotEqual(true, Play(Name, level, () =>
            {
                Swipe(moves++ % 2 == 0 ? one : other);
                host.Step(50);
            }, seconds: 20));
        }
    }

    [Fact]
    public void Who_runs_into_their_sight_loses()
    {
        // Round the outer walls, against their looks.
        int moves = 0;
        Assert.False(Play(Name, 3, () =>
        {
            host.Step(5);
            if (PlayerControl.instance == null || !PlayerControl.instance.gameStart) return;
            Swipe(new[] { 1, 2, 0, 3 }[moves++ % 4]);
            host.Step(50);
        }, Name + "-loss", seconds: 40));
    }

    [Fact]
    public void Each_board_has_a_way_that_nobody_sees_and_no_single_move_clears_it()
    {
        foreach ((int i, string[] rows) in AssassinPlayer.Boards().Index())
        {
            var board = new Board(rows);
            Assert.True(board.beginsInPeace && board.Solve()?.Distinct().Count() > 1, "board " + (i + 1));
        }
    }
}
