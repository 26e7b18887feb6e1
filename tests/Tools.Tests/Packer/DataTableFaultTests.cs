using Packer;

namespace Tools.Tests.Packer;

public class DataTableFaultTests
{
    [Theory]
    [InlineData("id,speed\nint8,float\n1,fast", "goods.csv:3: speed 'fast' is not a number; write it like 2.5")]
    [InlineData("id\nint8\n1\n\n128", "goods.csv:5: id '128' is no whole number that fits into int8")]
    [InlineData("id\nuint8\n-1", "goods.csv:3: id '-1' is no whole number")]
    [InlineData("id\nuint8\n1,2", "goods.csv:3: there are 2 cells for 1 columns")]
    [InlineData("id,size\nuint8,int8[2]\n1,1;2;3", "goods.csv:3: size has 3 values and room for 2")]
    [InlineData("id,size\nuint8,int8[x]", "goods.csv:2: 'int8[x]' is no type")]
    [InlineData("id,words\nuint8,string[]", "goods.csv:2: words cannot be a list of any length of string")]
    [InlineData("id,id\nuint8,int8", "goods.csv:1: there are two columns 'id'")]
    [InlineData("id,text\nuint8,string\n1,🙂", "goods.csv:3: '🙂' has characters that GBK does not know")]
    [InlineData("number\nuint8", "Game.yaml:1: 'id' is not a column of tables/shop/goods.csv")]
    [InlineData("", "goods.csv:2: the first line names the columns")]
    public void Authors_read_what_is_wrong_and_where(string table, string fault)
    {
        using var folder = new PackedFolder();
        folder.Write("tables/shop/Game.yaml", "files: [{table: goods, text: gbk, index: id}]");
        folder.Write("tables/shop/goods.csv", table);
        var packer = new ContentPacker(folder.content, folder.install) { WithGenerated = false };
        Assert.False(packer.Pack());
        // Single fails on two faults as well as on none, so a slip must not be told twice. Only
        // the start is compared, which leaves room for advice after it.
        Assert.StartsWith("tables/shop/" + fault, Assert.Single(packer.Faults));
    }

    /// <summary>
    /// The name is part of the test: 1-goods has a sound table, and its file name is the fault.
    /// </summary>
    [Theory]
    [InlineData("goods", "id\nint32\nmany", ":3: id 'many' is no whole number that fits into int32")]
    [InlineData("goods", "id,first size\nint32,int32", ":1: a column's name has letters, digits and _ only, not 'first size'")]
    [InlineData("goods", "id,size\nint32,int16[3]", ":2: a database has one value in a cell, and size has several")]
    [InlineData("1-goods", "id\nint32", ":1: the file's name becomes the table's")]
    public void So_do_authors_of_databases(string name, string table, string fault)
    {
        using var folder = new PackedFolder();
        folder.Write("package/" + name + ".db.csv", table);
        var packer = new ContentPacker(folder.content, folder.install) { WithGenerated = false };
        Assert.False(packer.Pack());
        Assert.StartsWith("package/" + name + ".db.csv" + fault, Assert.Single(packer.Faults));
    }
}
