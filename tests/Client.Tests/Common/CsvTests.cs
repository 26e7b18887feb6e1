/*
 * Reads small tables from text, compares the records and the logged messages, and saves a table to
 * see that it comes back in cleaned form.
 */
using System.IO;
using Engine.Testing;

namespace Client.Tests.Common;

public class CsvTests : EngineTest
{
    [Fact]
    public void Tables_are_read_by_their_marked_header_and_saved_again()
    {
        CSVParser.RecordFile table = CSVParser.LoadFileData("{name}ID,Name\r\n\r\n1,Apple\r\n2,Pear,9");
        // The third field of the Pear row has no column, so it is reported and dropped. The empty
        // line makes no record.
        Expect("添加第2列失败，超出最大列:2");
        Assert.Equal((1, 2, "1"), (table.bias, table.MaxRecord(), table.GetRecord(0)["ID"]));
        Assert.Equal("Pear", Assert.Single(table.GetRecord("ID", "2"))["Name"]);
        Assert.Null(table.GetRecord(2));
        // The message counts rows from 1, so index 2 is reported as 3.
        Expect("最大行数:2,行数越界:3");

        string file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "t.csv");
        Assert.True(CSVParser.Save(file, table));
        Assert.Equal("{name}ID,Name\r\n1,Apple\r\n2,Pear", File.ReadAllText(file));
        Assert.False(CSVParser.Save(file, table, "no encoding"));
        Expect("失败");
        Assert.Equal("Apple", CSVParser.Load(file, "gb2312").GetRecord(0)["Name"]);
        // A long run of opening braces is ordinary data: one header and one row.
        Assert.Equal(2, CSVParser.LoadFileData("{name}ID\n" + new string('{', 120_000)).parsedData.Count);
        table.ClearRecord(false);
        Assert.Equal(0, table.MaxRecord());
        Assert.Null(CSVParser.Load(file + "x"));
        Expect("文件不存在:");
    }
}
