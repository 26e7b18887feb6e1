using System.IO;
using Engine.Testing;
using Quenmoor;
using Toolbox = Quenmoor.Utility;

namespace Games.Tests;

public sealed class GoodMinerUtilityTests : EngineTest
{
    [Fact]
    public void Paths_are_put_together_from_their_units()
    {
        Assert.Equal("a/b/c", Toolbox.Path.RegularPath(@"a\\b//c/"));
        Assert.Equal("data/app/x.bin", Toolbox.Path.Combine("/data/app", null, "x.bin"));
        Assert.Equal(("coin.png", "a", "", ""), (Toolbox.Path.Last("ui/icons/coin.png"), Toolbox.Path.Back("a/b/c", 2), Toolbox.Path.Back("a/b/c", 3), Toolbox.Path.Back("")));
        Assert.Null(Toolbox.Path.RegularPath(null) ?? Toolbox.Path.Last(null) ?? Toolbox.Path.Back(null));
    }

    [Fact]
    public void A_text_comes_back_from_its_file()
    {
        string file = Folders.persistent + "/text.txt";
        Assert.Equal("File Not Found", Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.File.ReadFileAllText(file)).Message);
        Toolbox.File.WriteFileAllText(file, "金 gold");
        Assert.Equal(0xEF, File.ReadAllBytes(file)[0]);
        Assert.Equal("金 gold", Toolbox.File.ReadFileAllText(file));
    }

    [Fact]
    public void Objects_come_back_from_typed_json_and_foreign_classes_do_not()
    {
        var kept = new Dictionary<string, object> { ["volume"] = 0.5, ["names"] = new List<string> { "a", null }, ["numbers"] = new[] { 1, 2 } };
        string text = Toolbox.Serialization.Serialize_Json(kept);
        Assert.StartsWith("{\"$type\":\"System.Collections.Generic.Dictionary`2[[System.String, System.Private.CoreLib],[System.Object, ", text);
        Assert.Equivalent(kept, Toolbox.Serialization.Deserialize_Json(text), strict: true);
        Assert.Equivalent(kept, Toolbox.Serialization.Deserialize_Binary(Toolbox.Serialization.Serialize_Binary(kept)), strict: true);

        // As other platforms write it.
        var settings = (Dictionary<string, string>)Toolbox.Serialization.Deserialize_Json(
            "{\"$type\":\"System.Collections.Generic.Dictionary`2[[System.String, mscorlib],[System.String, mscorlib]], mscorlib\",\"a\":\"b\"}");
        Assert.Equal("b", settings["a"]);
        foreach (string foreign in new[] { "System.IO.FileInfo, System.Private.CoreLib", "System.Collections.Generic.List`1[[System.IO.FileInfo, mscorlib]], mscorlib" })
            Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.Serialization.Deserialize_Json("{\"$type\":\"" + foreign + "\"}"));
    }

    [Fact]
    public void Numbers_and_days_are_read()
    {
        Assert.Equal((1.5f, 0, 2.25m), (Toolbox.Float.Parse("1.5"), Toolbox.Double.Parse(""), Toolbox.Decimal.Parse("2.25")));
        QuenmoorFrameworkLog.SetLogHelper(new DefaultLogHelper());
        Assert.Equal("Float.Parse异常", Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.Float.Parse("gold")).Message);
        QuenmoorFrameworkLog.SetLogHelper(null);
        Expect("Float.Parse异常, FloatText:gold");
        Expect("gold");
        var night = new DateTime(2021, 6, 7, 23, 59, 0);
        Assert.Equal(1, Toolbox.Date.DateDiff(night, night.AddMinutes(2)));
        Assert.Equal("1623110340000", Toolbox.Date.GetTimeStamp(night));
        Assert.Equal(DateTime.UnixEpoch.ToLocalTime().AddSeconds(1), Toolbox.Date.GetDateTimeByTimestamp("1000"));
    }

    [Fact]
    public void Small_texts_are_split()
    {
        Assert.Equal([1, 2, 3], Toolbox.ParseVector(" [1|2|3] "));
        Assert.Equal("ParseVector Error", Assert.Throws<Exception>(() => Toolbox.ParseVector(Toolbox.BuildVector([]))).Message);
        Assert.Equal(["a", "b", "c"], Toolbox.Split_Trim("a, b,,c", ','));
        Assert.Null(Toolbox.Split_Trim(" , ", ','));
        Assert.Equal(["xy", "z"], Toolbox.SplitSubStringsAround('[', ']', "a[xy]d[z]"));
        Assert.Equal(["a[k"], Toolbox.SplitSubStringsAround('[', ']', "[a[k]"));
        Assert.Equal(["xyz"], Toolbox.SplitSubStringsAround('[', ']', "xyz"));
        Assert.Equal(["a", "b,c", ""], Toolbox.SplitOfCsv("a,\"b,c\","));
        Assert.Equal((0.125m, 0.4m, 0), (Toolbox.ConvertPercent(" 12.5% "), Toolbox.ConvertPercent("40"), Toolbox.ConvertPercent("")));
    }
}
