/*
 * Checks the two readers of the sliding puzzle's levels without opening the client: how a grid of
 * walls becomes model pieces, and how an XML workbook becomes rows of numbers. Pieces are compared
 * as one joined text, so a changed order fails as well as a changed piece.
 */
using SlidePoolEnter;

namespace Games.Tests;

public class SlidePoolSheetTests
{
    /// <summary>Pieces as "model at row cell turned by degrees": 0 is a post, 1 straight, 2 a corner.</summary>
    [Theory]
    [InlineData("#", "0 at 0 0 by 0")]
    [InlineData("##", "1 at 0 0 by 180")]
    [InlineData("###", "1 at 0 1 by 0, 1 at 0 1 by 180")]
    [InlineData("#./##", "2 at 1 0 by 180")]
    [InlineData("##/##", "0 at 0 0 by 0, 2 at 0 0 by 270, 2 at 0 1 by 0, 2 at 1 0 by 180")]
    [InlineData("###/.#.", "2 at 0 1 by 270, 2 at 0 1 by 0, 0 at 0 1 by 0")]
    [InlineData(".#./###/.#.", "1 at 0 1 by 270, 1 at 1 0 by 180, 1 at 1 2 by 0, 1 at 2 1 by 90")]
    public void Walls_are_joined_once(string rows, string pieces)
    {
        var plan = new WallPlan([.. rows.Split('/').Select(row => row.Select(sign => sign == '#' ? 1 : 0).ToList())]);
        Assert.Equal(pieces, string.Join(", ", plan.pieces.Select(p => $"{p.model} at {p.x} {p.y} by {p.turn}")));
    }

    [Fact]
    public void A_sheet_is_read_as_it_is_written()
    {
        const string book = """
            <Workbook xmlns="urn:schemas-microsoft-com:office:spreadsheet" xmlns:ss="urn:schemas-microsoft-com:office:spreadsheet"><Styles/>
            <Worksheet><Table><Row><Cell><Data>4</Data></Cell></Row></Table></Worksheet>
            <Worksheet><Table><Row><Cell><Data> 0 </Data></Cell><Cell ss:Index="9"><Data>3</Data></Cell><Cell/><Cell><Data>2.5</Data></Cell></Row></Table></Worksheet></Workbook>
            """;
        Assert.Equal(2, LevelSheet.Count(book));
        // Sheets count from 0, so 1 is the second. Spaces round a number are dropped, a skipped
        // column is not filled in, and both an empty cell and 2.5 read as 1.
        Assert.Equal([[0, 3, 1, 1]], LevelSheet.Read(book, 1));
    }
}
