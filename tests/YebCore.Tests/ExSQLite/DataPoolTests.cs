/*
 * Checks when pooled data is written to its file, read back or reset. PurseData records each load
 * and save result in told, so the tests can tell a fresh start (false) from a successful load
 * (true). DataPool.Clear drops the pooled object, which makes the next Get go back to the file.
 */
using System.IO;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace YebCore.Tests.ExSQLite;

public class DataPoolTests : AppTest
{
    class PurseData : ISerializableData
    {
        public int coins;
        public readonly List<bool> told = new();

        public override void Init() => coins = 5;
        public override string GetFileMark() => "main";
        public override void OnSerializeResult(bool isSuccess) => told.Add(isSuccess);
        public override void OnDeserializeResult(bool isSuccess) => told.Add(isSuccess);
    }

    public DataPoolTests() => StartApp();

    [Fact]
    public void What_changed_is_kept_at_the_end_of_the_frame_until_its_version_changes()
    {
        var purse = DataPool.Get<PurseData>();
        // With no file yet, the load reports false and Init supplies the 5 coins.
        Assert.Equal((5, false), (purse.coins, Assert.Single(purse.told)));
        // Changing a value is not enough: without IsDataDirty no file is written.
        purse.coins = 8;
        host.Step();
        Assert.False(File.Exists(purse.filePath));
        purse.IsDataDirty = true;
        host.Step();
        Assert.False(purse.IsDataDirty);

        DataPool.Clear();
        purse = DataPool.Get<PurseData>();
        Assert.Equal((8, true), (purse.coins, Assert.Single(purse.told)));

        DataPool.Clear();
        // Alters the version stamp inside the saved file, so the next load refuses it and the
        // coins return to 5 instead of 8.
        Write(purse.filePath, File.ReadAllText(purse.filePath).Replace("20210715", "20210714"));
        purse = DataPool.Get<PurseData>();
        Assert.Equal((5, false), (purse.coins, Assert.Single(purse.told)));
    }

    [Fact]
    public void What_could_not_be_written_is_tried_again()
    {
        var purse = DataPool.Get<PurseData>();
        // A directory standing at the file's path makes the write fail.
        Directory.CreateDirectory(purse.filePath);
        purse.IsDataDirty = true;
        host.Step();
        Expect("Serialize fail:" + purse.filePath + " exception:");
        Directory.Delete(purse.filePath);
        // The flag is not set again: the failed write is retried by itself, giving false for the
        // load, false for the first save and true for the second.
        host.Step();
        Assert.Equal([false, false, true], purse.told);
        Assert.True(File.Exists(purse.filePath));
    }
}
