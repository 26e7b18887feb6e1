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
    [MemberData(nameof(Levels), 1)]
    public void Who_looks_first_wins(int level) => Assert.True(Play(level, level == 1 ? Name + "-win" : null));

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
