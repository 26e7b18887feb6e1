/*
 * Pins down the edge cases of the game's toolbox: paths, files, typed serialization, number
 * parsing, small texts, random draws, hexagon coordinates and vibration. The tests call static
 * helpers directly and compare results, thrown messages and reported log lines. The log helper,
 * the random generator and the settings are shared static state, so a test that needs them sets
 * them up first, and the log helper is taken away again after use.
 */
using System.IO;
using Engine.Testing;
using GoodMiner;
using Quenmoor;
using Toolbox = Quenmoor.Utility;

namespace Games.Tests;

public sealed class GoodMinerUtilityTests : EngineTest
{
    [Fact]
    public void Paths_are_put_together_from_their_units()
    {
        // Doubled separators of either kind become one slash, and a trailing one is dropped.
        // Combine also drops the leading slash and skips null units.
        Assert.Equal("a/b/c", Toolbox.Path.RegularPath(@"a\\b//c/"));
        Assert.Equal("data/app/x.bin", Toolbox.Path.Combine("/data/app", null, "x.bin"));
        // Back takes units off the end: two from "a/b/c" leave "a", and three leave an empty text.
        Assert.Equal(("coin.png", "a", "", ""), (Toolbox.Path.Last("ui/icons/coin.png"), Toolbox.Path.Back("a/b/c", 2), Toolbox.Path.Back("a/b/c", 3), Toolbox.Path.Back("")));
        // The chain is null just when all three calls return null for a null path.
        Assert.Null(Toolbox.Path.RegularPath(null) ?? Toolbox.Path.Last(null) ?? Toolbox.Path.Back(null));
    }

    [Fact]
    public void A_text_comes_back_from_its_file()
    {
        string file = Folders.persistent + "/text.txt";
        Assert.Equal("File Not Found", Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.File.ReadFileAllText(file)).Message);
        Toolbox.File.WriteFileAllText(file, "金 gold");
        // 0xEF is the first byte of the UTF-8 byte order mark. Writing adds the mark, and reading
        // must not hand it back as part of the text.
        Assert.Equal(0xEF, File.ReadAllBytes(file)[0]);
        Assert.Equal("金 gold", Toolbox.File.ReadFileAllText(file));
    }

    [Fact]
    public void Objects_come_back_from_typed_json_and_foreign_classes_do_not()
    {
        // A nested list with a null, an array and a number, so that the runtime types have to
        // survive both formats and not just the outer dictionary.
        var kept = new Dictionary<string, object> { ["volume"] = 0.5, ["names"] = new List<string> { "a", null }, ["numbers"] = new[] { 1, 2 } };
        string text = Toolbox.Serialization.Serialize_Json(kept);
        Assert.StartsWith("{\"$type\":\"System.Collections.Generic.Dictionary`2[[System.String, System.Private.CoreLib],[System.Object, ", text);
        Assert.Equivalent(kept, Toolbox.Serialization.Deserialize_Json(text), strict: true);
        Assert.Equivalent(kept, Toolbox.Serialization.Deserialize_Binary(Toolbox.Serialization.Serialize_Binary(kept)), strict: true);

        // As other platforms write it.
        var settings = (Dictionary<string, string>)Toolbox.Serialization.Deserialize_Json(
            "{\"$type\":\"System.Collections.Generic.Dictionary`2[[System.String, mscorlib],[System.String, mscorlib]], mscorlib\",\"a\":\"b\"}");
        Assert.Equal("b", settings["a"]);
        // A type that isn't allowed is refused both by itself and as the argument of a List.
        foreach (string foreign in new[] { "System.IO.FileInfo, System.Private.CoreLib", "System.Collections.Generic.List`1[[System.IO.FileInfo, mscorlib]], mscorlib" })
            Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.Serialization.Deserialize_Json("{\"$type\":\"" + foreign + "\"}"));
    }

    [Fact]
    public void Numbers_and_days_are_read()
    {
        // An empty text is read as zero, while one that is no number is logged and thrown.
        Assert.Equal((1.5f, 0, 2.25m), (Toolbox.Float.Parse("1.5"), Toolbox.Double.Parse(""), Toolbox.Decimal.Parse("2.25")));
        QuenmoorFrameworkLog.SetLogHelper(new DefaultLogHelper());
        Assert.Equal("Float.Parse异常", Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.Float.Parse("gold")).Message);
        QuenmoorFrameworkLog.SetLogHelper(null);
        Expect("Float.Parse异常, FloatText:gold");
        Expect("gold");
        var night = new DateTime(2021, 6, 7, 23, 59, 0);
        // Days are counted by the calendar: 23:59 plus two minutes is the next day, hence 1.
        Assert.Equal(1, Toolbox.Date.DateDiff(night, night.AddMinutes(2)));
        // The stamp is in milliseconds and takes the clock time as if it were UTC, whereas reading
        // a stamp gives local time.
        Assert.Equal("1623110340000", Toolbox.Date.GetTimeStamp(night));
        Assert.Equal(DateTime.UnixEpoch.ToLocalTime().AddSeconds(1), Toolbox.Date.GetDateTimeByTimestamp("1000"));
    }

    [Fact]
    public void Small_texts_are_split()
    {
        Assert.Equal([1, 2, 3], Toolbox.ParseVector(" [1|2|3] "));
        // A vector built from nothing can't be parsed back.
        Assert.Equal("ParseVector Error", Assert.Throws<Exception>(() => Toolbox.ParseVector(Toolbox.BuildVector([]))).Message);
        Assert.Equal(["a", "b", "c"], Toolbox.Split_Trim("a, b,,c", ','));
        // If nothing is left after trimming, the result is null and not an empty array.
        Assert.Null(Toolbox.Split_Trim(" , ", ','));
        Assert.Equal(["xy", "z"], Toolbox.SplitSubStringsAround('[', ']', "a[xy]d[z]"));
        // A second opening bracket before the closing one belongs to the piece, and a text without
        // brackets comes back whole.
        Assert.Equal(["a[k"], Toolbox.SplitSubStringsAround('[', ']', "[a[k]"));
        Assert.Equal(["xyz"], Toolbox.SplitSubStringsAround('[', ']', "xyz"));
        // A comma inside quotes doesn't split, and a trailing comma yields an empty last field.
        Assert.Equal(["a", "b,c", ""], Toolbox.SplitOfCsv("a,\"b,c\","));
        // The percent sign is optional: 12.5% is 0.125, and a bare 40 is 0.4.
        Assert.Equal((0.125m, 0.4m, 0), (Toolbox.ConvertPercent(" 12.5% "), Toolbox.ConvertPercent("40"), Toolbox.ConvertPercent("")));
    }

    [Fact]
    public void Draws_follow_their_weights_and_go_on_after_a_restart()
    {
        Toolbox.Random.SetSeed(7);
        int[] drawn = Enumerable.Range(0, 400).Select(_ => Toolbox.Random.GetWeight([0, 3, 0, 1])).ToArray();
        Assert.Equal([1, 3], drawn.Distinct().Order());
        // Weights 3 and 1 give place 1 about 300 of 400 draws, so 40 either way is allowed. Places
        // of weight 0 must not come up.
        Assert.InRange(drawn.Count(place => place == 1), 260, 340);
        Assert.True(Enumerable.Range(0, 200).All(_ => Toolbox.Random.PassedProbability(100) && !Toolbox.Random.PassedProbability(0) && Toolbox.IsPassProbability(99) && !Toolbox.IsPassProbability(0)));
        Assert.Equal([1, 2, 3], Toolbox.Random.SelectRandomList(new[] { 3, 1, 2 }, 3).Order());
        Assert.Null(Toolbox.Random.SelectRandomList(new List<int> { 3, 1, 2 }, 4));
        Assert.Equal(2, Toolbox.Random.GetRadoms([3, 1, 2], 2).Distinct().Count());

        QuenmoorFrameworkLog.SetLogHelper(new DefaultLogHelper());
        Assert.Equal(-1, Toolbox.Random.GetWeight([0, 0]));
        // Drawing 3 of 3 is refused here with an empty list, while SelectRandomList hands out the
        // full list and gives null just beyond its length.
        Assert.Empty(Toolbox.Random.GetRadoms([3, 1, 2], 3));
        QuenmoorFrameworkLog.SetLogHelper(null);
        Expect("There was an error calculating the weight");
        Assert.Equal(["get error count > list.Length"], warnings);

        Toolbox.Random.Save();
        int[] Next() => Enumerable.Range(0, 5).Select(_ => Toolbox.Random.GetRandom()).ToArray();
        int[] first = Next();
        // Loading goes back to the moment of saving, so the same five numbers follow again.
        Toolbox.Random.Load();
        Assert.Equal(first, Next());
        File.WriteAllText(Folders.persistent + "/randomState.bin", "gold");
        // A state file that can't be read is deleted and doesn't throw.
        Toolbox.Random.Load();
        Assert.False(File.Exists(Folders.persistent + "/randomState.bin"));

        // The upper bound is left out and the count is cut to what is available: ten wanted from 0
        // to 4 give five numbers.
        Assert.Equal([0, 1, 2, 3, 4], Toolbox.GetRandomNum(0, 5, 10).Order());
        Assert.Equal([0, 2, 4], Toolbox.GetRandomNum(0, 5, 10, [1, 3]));
        Assert.DoesNotContain(3, Toolbox.GetRandomNum(0, 5, 3, [3]));
        Assert.Empty(Toolbox.GetRandomNum(5, 5, 1));
    }

    [Fact]
    public void Hexagons_have_rings()
    {
        // The values fit x + y / 2 with division toward zero: 3 + 5 / 2 = 5, and 0 + -3 / 2 = -1,
        // where rounding down would give -2.
        Assert.Equal((new Vector2Int(5, 5), new(3, 5), new(-1, -3)), (Toolbox.HexCoordinate.LogicToArray(3, 5), Toolbox.HexCoordinate.ArrayToLogic(5, 5), Toolbox.HexCoordinate.LogicToArray(0, -3)));
        Assert.Equal([new(0, 1), new(-1, 1), new(-1, 0), new(0, -1), new(1, -1), new(1, 0)], Toolbox.HexCoordinate.GetLogicAround(0, 0, 1));
        List<Vector2Int> ring = Toolbox.HexCoordinate.GetLogicAround(0, 0, 2);
        Assert.Equal((12, new(1, 1), new(2, 0)), (ring.Distinct().Count(), ring[0], ring[^1]));
        // From the corner, four of the six neighbours have a negative coordinate and are left out.
        Assert.Equal([new(1, 0), new(0, 1)], Toolbox.HexCoordinate.GetArrayAroundReal(0, 0, new(10, 10)));
        Assert.Null(Toolbox.HexCoordinate.GetArrayAroundReal(0, 0, -1, new(10, 10)));
    }

    [Fact]
    public void The_phone_shakes_until_the_player_switches_it_off()
    {
        SettingData.Load();
        Ostrel.Sdk.BasicPhone.Register();
        var phone = new Visrator();
        phone.SetVibrator(1.5f);
        phone.SoundVibrator(Visrator.Style.Style1520);
        Assert.Equal([0.09f, 0.06f], Haptics.record.Select(call => call.duration));
        phone.IsOn = false;
        phone.SetVibrator(1);
        phone.EngineVibrator();
        // The two calls after switching off add nothing to the record, and a new object finds the
        // switch still off after loading the settings.
        Assert.Equal(2, Haptics.record.Count);
        SettingData.Load();
        Assert.False(new Visrator().IsOn);
    }
}
