/*
 * Gives boards to the sliding block solver and compares the moves it returns. A board is five rows
 * of four numbers, each row closed by a bar. Solve turns the result into text such as 4,2>1,
 * meaning row, column and direction, and reverses it because StartFind lists the last move first.
 */
using Engine.Testing;
using JivohuarongRoad;

namespace Client.Tests.ScriptGames;

public class SlidingBlockTests : EngineTest
{
    const string Opening = "10 60 60 11|0 60 60 0|12 50 0 13|0 20 21 0|22 0 0 23|", Solved = "0 0 0 0|0 0 0 0|0 0 0 0|0 60 60 0|0 60 60 0|";

    static string Solve(string board) => string.Join(" ", GameUtil.Instance.StartFind(board).AsEnumerable().Reverse().Select(m => m.row + "," + m.col + ">" + m.direction));

    [Fact]
    public void The_shortest_way_out_is_found_each_time()
    {
        string first = Solve(Opening);
        Assert.Equal(117, first.Split(' ').Length);
        Assert.EndsWith(" 4,2>1", first, StringComparison.Ordinal);
        Assert.Equal("4,2>1", Solve(Solved));
        // The solver is one shared instance, so a repeat after another board shows whether a
        // search leaves anything behind.
        Assert.Equal(first, Solve(Opening));
    }

    [Theory]
    [InlineData("20 20 20 20|20 20 20 20|20 60 60 20|20 60 60 20|20 0 0 20|", "4,2>1 4,2>1")]
    [InlineData("20 20 20 20|20 20 20 20|20 20 20 20|60 60 0 20|60 60 0 20|", "4,2>3 4,2>1")]
    public void Big_pieces_need_room_on_their_whole_side(string board, string moves) => Assert.Equal(moves, Solve(board));

    [Fact]
    public void Without_a_way_out_there_are_no_moves()
    {
        // A solved board goes first, so that moves left over from it would show up in the empty
        // answer.
        Solve(Solved);
        Assert.Equal("", Solve("60 60 20 20|60 60 20 20|20 20 20 20|20 20 20 20|20 20 20 20|"));
    }

    [Theory]
    [InlineData("0 0 0 50|0 0 0 0|0 0 0 0|0 60 60 0|0 60 60 0|")]
    [InlineData("0 0 0 0|0 0 0 0|0 0 0 0|0 60 60 0|10 60 60 0|")]
    [InlineData("0 0 0 x|0 0 0 0|0 0 0 0|0 60 60 0|0 60 60 0|")]
    public void Boards_that_cannot_be_are_refused(string board) => Assert.Throws<FormatException>(() => GameUtil.Instance.StartFind(board));
}
