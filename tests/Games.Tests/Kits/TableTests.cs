/*
 * Checks how tables are read and written: a CSV utility that matches columns to fields by name, a
 * simpler loader for levels, and the pools that keep each game's tables. Texts are given inline,
 * as bytes or through readers, so no files are needed. Besides the rows, the tests compare the
 * warnings, since a faulty line is reported there and does not throw.
 */
using System.IO;
using System.Text;
using Engine.Testing;
using RiveraDazo.Kits;

namespace Games.Tests.Kits;

public class TableTests : EngineTest
{
    class Row
    {
        public int m_requiredBall;
        string m_doorText;
        public string text => m_doorText;
    }

    static List<Row> Read(string text, bool strict = true) =>
        Chores.CsvUtil.LoadObjects<Row>(Encoding.UTF8.GetBytes(text), Chores.CsvUtil.CreateConfig(strict, 0, 2, 1));

    [Fact]
    public void Columns_fill_the_members_of_their_names()
    {
        List<Row> rows = Read("\uFEFFid,required _ball, #note,door_array\r\nint,int,x,text\r\n1,5,x,\"a,b\"\n2,7,x,\"say \"\"hi\"\"\"\r3,9,\n\n");
        Assert.Equal([5, 7, 9], rows.Select(r => r.m_requiredBall));
        Assert.Equal(["a,b", "say \"\"hi\"\"", null], rows.Select(r => r.text));
        Assert.Equal(3, warnings.Count);
        Assert.Equal("CsvUtil: error parsing line '3,9,': not enough fields", warnings[0]);
    }

    /// <summary>
    /// A comma at the very end opens no further cell, so a, is one cell. A closing quote ends its
    /// cell even without a comma, a quote after a blank is an ordinary character, and one that is
    /// never closed stays in the text.
    /// </summary>
    [Theory]
    [InlineData(",,", "", "")]
    [InlineData("a,", "a")]
    [InlineData("\"\",b", "\"\"", "b")]
    [InlineData("\"a\"b,c", "a", "b", "c")]
    [InlineData(" \"a,b", " \"a", "b")]
    [InlineData("\"a", "\"a")]
    public void A_line_is_cut_at_its_commas(string line, params string[] expected)
    {
        List<Cells> rows = Chores.CsvUtil.LoadObjects<Cells>(new StringReader("a,b,c\n" + line), Chores.CsvUtil.CreateConfig(false, 0, 1, 0));
        // Members that no cell reached are still null and drop out here, so the number of cells is
        // checked as well.
        Assert.Equal(expected, new[] { rows[0].m_a, rows[0].m_b, rows[0].m_c }.Where(c => c is not null));
    }

    class Cells { public string m_a, m_b, m_c; }

    class Price
    {
        public string m_name;
        public int m_gold;
        float hidden = 0.5f;
        public float half => hidden;
    }

    [Fact]
    public void Objects_are_written_as_the_game_reads_them()
    {
        Price[] prices = [new() { m_name = "a,b", m_gold = 1 }, new() { m_name = "c", m_gold = 2 }];
        var text = new StringWriter();
        Chores.CsvUtil.SaveObjects(prices, text);
        Assert.Equal("m_name,m_gold\n\"a,b\",1\nc,2", text.ToString());
        text = new StringWriter();
        // This version cuts the m_ from the names and also writes the private field; the one above
        // keeps full names and public fields only. Both quote a value just where it holds a comma.
        FindToilet.CsvUtil.SaveObjects(prices, text);
        Assert.Equal("name,gold,hidden\n\"a,b\",1,0.5\nc,2,0.5", text.ToString());

        text = new StringWriter();
        Chores.CsvUtil.SaveObject(prices[1], text);
        var read = new Price();
        // The note is skipped silently, while alone has a name but no value and causes the single
        // warning.
        Chores.CsvUtil.LoadObject(new StringReader("# a note\nalone\n" + text), ref read);
        Assert.Equal(("c", 2), (read.m_name, read.m_gold));
        Assert.Equal(["CsvUtil: ignoring line 'alone': not enough fields"], warnings);
    }

    [Fact]
    public void Simple_levels_are_read_by_exact_names()
    {
        var levels = new DrawBreak.CSVDataLoader();
        // Upper and lower case count: CarCount takes the third column and not the 9 under
        // carcount. Blanks around the 2 do no harm, and the cell beyond the header is ignored.
        var table = new TextAsset("levels", Encoding.UTF8.GetBytes("Level,carcount,CarCount\r\n1,9, 2 ,4\r\n2,9,3\r\n3,9,4"));
        levels.LoadCSVData(table);
        Assert.Equal([(1, 2), (2, 3)], levels.CSVDataList.Select(l => (l.Level, l.CarCount)));
        Assert.Same(DrawBreak.CSVDataLoader.Instance, DrawBreak.Singleton<DrawBreak.CSVDataLoader>.Instance);
    }

    [Fact]
    public void Each_game_keeps_its_own_tables()
    {
        // A test that played one of the games before leaves its tables, as the game's next opening expects.
        FindToilet.StaticPool.Clear();
        IslandVaz.StaticPool.Clear();
        var table = new FindToilet.LevelStatic(Encoding.UTF8.GetBytes("a,b,id,text\n\n\n\n,,7,seven\n,,9,nine\n"));
        FindToilet.StaticPool.Register(table);
        Assert.Same(table, FindToilet.StaticPool.Get<FindToilet.LevelStatic>());
        Assert.Throws<KeyNotFoundException>(() => IslandVaz.StaticPool.Get<FindToilet.LevelStatic>());
        // GetByKey goes by the id column, while SelfIndex is the row's place counted from 0, so
        // key 9 is at 1.
        Assert.Equal(("nine", 1, 2), (table.GetByKey(9).Text, table.GetByKey(9).SelfIndex, table.Count));
        Assert.Null(table.Get(2));
        // A pool takes one table of a class until it is cleared; a second Register throws and
        // doesn't replace the first.
        Assert.Throws<ArgumentException>(() => FindToilet.StaticPool.Register(table));
        FindToilet.StaticPool.Clear();
        Assert.Throws<KeyNotFoundException>(() => FindToilet.StaticPool.Get<FindToilet.LevelStatic>());
    }
}
