/*
 * Checks reading static tables from a database through SQLiteStaticReader and their caching in
 * StaticPool. The constructor packs a table of three rows, starts the app and copies the database
 * into the update folder, where readers look for it, so this must happen before the first
 * StaticPool.Get. That Get runs DayStatic.Parse, which opens the reader that the tests go on to
 * use.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace YebCore.Tests.ExSQLite;

public class StaticTableTests : AppTest
{
    const string Days = "Release/DB/sign.db";

    class DayStatic : IStatic
    {
        public SQLiteStaticReader reader;
        public int count;

        public void Parse()
        {
            reader = SQLiteStaticReader.Create(Days);
            // If the table does not open, count stays 0.
            if (reader.OpenTable("sign")) count = reader.GetTableRowCount();
            // What a table calls while it is read may look it up.
            Assert.Same(this, StaticPool.Get<DayStatic>());
        }
    }

    /// <summary>
    /// The first line names the columns and the second gives their types. Row 9 leaves its numbers
    /// empty to show that they read as 0, and O'Neil appears twice so that a name alone is
    /// ambiguous.
    /// </summary>
    public StaticTableTests() : base((Package + Days + ".csv", "id,name,size,weight\nint32,string,int64,double\n7,O'Neil,5000000000,0.5\n9,周日,,\n11,O'Neil,3,2"))
    {
        StartApp();
        CopyTables();
    }

    static void CopyTables() => ResourceLoad.SaveFile(ApkReader.Instance.ReadAll(ResourceLoad.GetPackageResPath() + "/" + Days), ResourceLoad.GetUpdateResPath() + "/" + Days);

    [Fact]
    public void Rows_are_found_by_place_key_and_several_values()
    {
        DayStatic table = StaticPool.Get<DayStatic>();
        // Each Next call moves on by one column, so Row must ask in the order id, name, size,
        // weight.
        SQLiteStaticReader reader = table.reader;
        (int, int, string, long, double) Row() => (reader.GetRow(), reader.NextIntColumn(), reader.NextTextColumn(), reader.NextLongColumn(), reader.NextDoubleColumn());
        Assert.Equal(3, table.count);
        Assert.True(reader.ReadAtIndex("sign", 0));
        Assert.Equal((1, 7, "O'Neil", 5000000000, 0.5), Row());
        // After the last column the reader has no row any more: the row number is -1 and further
        // columns give 0 or an empty text.
        Assert.Equal((-1, 0, ""), (reader.GetRow(), reader.NextIntColumn(), reader.NextTextColumn()));
        // Places count from 0, so 3 lies behind the last of three rows, whereas GetRow counts from
        // 1.
        Assert.False(reader.ReadAtIndex("sign", 3));
        Assert.True(reader.ReadByKey("sign", "id", "9"));
        Assert.Equal((2, 9, "周日", 0, 0), Row());

        // Both ends are included: 0 to 1 gives two rows and then false.
        Assert.True(reader.PreReadAtIndex("sign", 0, 1));
        Assert.Equal((true, true, false), (reader.ReadNextRow(), reader.ReadNextRow(), reader.ReadNextRow()));

        // The keys must all match: the name fits rows 7 and 11, and the id leaves only the third
        // row.
        reader.AddComboKey("name", "O'Neil");
        reader.AddComboKey("id", "11");
        Assert.True(reader.ReadByComboKeyEnd("sign") && reader.ReadNextRow());
        Assert.Equal(3, reader.GetRow());
        Assert.False(reader.ReadNextRow());
    }

    [Fact]
    public void Values_are_never_read_as_a_query_and_what_is_wrong_answers_false()
    {
        SQLiteStaticReader reader = StaticPool.Get<DayStatic>().reader;
        Assert.True(reader.ReadByKey("sign", "name", "O'Neil"));
        Assert.False(reader.ReadByKey("sign", "name", "' or '1'='1"));
        // The name of a column is a value like any other.
        Assert.True(reader.ReadByComboKey("sign", new() { ["name"] = "name" }));
        // The combined search above answers true although no row fits, so only ReadNextRow shows
        // that it is empty. ReadByKey answers false at once in that case.
        Assert.False(reader.ReadNextRow());
        Assert.False(reader.ReadByComboKey("sign", new()));
        Assert.False(reader.ReadByKey("sign", "none", "1"));
        Assert.Equal((0, ""), (reader.NextIntColumn(), reader.NextTextColumn()));

        // Plain text in place of a database opens no table, and a file that does not exist behaves
        // the same way: false and 0 instead of an exception.
        Write(ResourceLoad.GetUpdateResPath() + "/broken.db", new string('x', 2000));
        SQLiteStaticReader broken = SQLiteStaticReader.Create("broken.db"), missing = SQLiteStaticReader.Create("missing.db");
        Assert.Equal((false, 0), (broken.ReadAtIndex("sign", 0), broken.GetTableRowCount()));
        Assert.Equal((false, false, 0, 0), (missing.OpenTable("sign"), missing.ReadNextRow(), missing.GetTableRowCount(), missing.ColumnCount()));
    }

    [Fact]
    public void A_minimised_window_reads_on_and_the_next_opening_reads_anew()
    {
        DayStatic before = StaticPool.Get<DayStatic>();
        GameManager.Instance.OnApplicationPause(true);
        Assert.True(before.reader.ReadAtIndex("sign", 1));
        GameManager.Instance.OnApplicationPause(false);
        Assert.True(before.reader.ReadAtIndex("sign", 1));
        // Asking twice for the same path gives one shared database object.
        Assert.Same(SQLite.Create(Days), SQLite.Create(Days));

        // Destroying the manager ends the old reader for good. After a new start the pool parses a
        // new table instead of handing out the old one.
        DestroyNow(GameManager.Instance.gameObject);
        Assert.False(before.reader.ReadAtIndex("sign", 1));
        StartApp();
        CopyTables();
        Assert.Equal(3, StaticPool.Get<DayStatic>().count);
    }
}
