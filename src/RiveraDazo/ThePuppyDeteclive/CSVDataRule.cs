/*
 * Turns comma-separated lines of a text asset into LevelData. ReadTextAsset picks the line and
 * InitLevelData reads it with two columns a round, while InitLevelInformation reads the layout
 * with one column a round and the newly brought dog. Dog codes go through
 * SplitDogTypeAndDeformation, which also serves to gather the dogs of all levels so far. Column
 * places come from LevelDataIndex, so a moved column must be changed there.
 */
using System.Globalization;

namespace ThePuppyDeteclive;

/// <summary>Reads the level table: line N is level N, whatever its first column says.</summary>
public static class CSVDataRule
{
    /// <summary>Characters for each half of a dog's code. Only the last one of each is read.</summary>
    const int CodePart = 3;

    public static bool HasLevel(TextAsset textAsset, int levelIndex) =>
        levelIndex > 0 && textAsset.text.Split('\r') is var lines && levelIndex < lines.Length && lines[levelIndex].Trim().Length > 0;

    /// <summary>
    /// The index is not checked here, and one beyond the table throws, so ask HasLevel first.
    /// Without an asset the result stays at its default, with no list of rounds.
    /// </summary>
    public static void ReadTextAsset(TextAsset textAsset, int levelIndex, out LevelData levelData)
    {
        levelData = default;
        if (textAsset == null)
        {
            Log.Error("读取表格出现问题，读取TextAsset为空！");
            return;
        }
        levelData.LevelIndex = levelIndex;
        InitLevelData(Cells(textAsset.text.Split('\r')[levelIndex]), ref levelData);
        Log.Info("轮次时间：" + levelData.Counter);
        foreach ((int i, EachRoundData round) in levelData.RoundDatas.Index()) Log.Info($"轮次{i + 1}数据：狗狗数量--{round.DogNumber}。");
    }

    /// <summary>
    /// Quotes are only stripped, so cells must hold no commas of their own.
    /// </summary>
    static string[] Cells(string line) => line.Replace("\r", "").Replace(" ", "").Replace("\"", "").Split(',');
    static int Number(string[] values, int column) => int.Parse(values[column].Trim(), CultureInfo.InvariantCulture);

    public static void InitLevelData(string[] values, ref LevelData levelData)
    {
        (levelData.RoundNum, levelData.Counter) = (Number(values, (int)LevelDataIndex.RoundNum), Number(values, (int)LevelDataIndex.Counter));
        levelData.RoundDatas = new List<EachRoundData>();
        for (int k = 0; k < levelData.RoundNum; k++)
        {
            // Each round takes two cells, the dogs and then the required targets: round index 2
            // starts four columns after RoundDatasStart.
            int column = (int)LevelDataIndex.RoundDatasStart + 2 * k;
            levelData.RoundDatas.Add(new EachRoundData { DogNumber = Number(values, column), TargetDogNumRequire = Number(values, column + 1) });
        }
    }

    /// <summary>Reads dog codes that follow each other without a gap.</summary>
    /// <returns>Whether there are any, the last dog, and all of them.</returns>
    public static (bool found, DogInfo last, List<DogInfo> all) SplitDogTypeAndDeformation(string text)
    {
        // Empty text counts as nothing found and gives a null list, so look at the flag before
        // using the others.
        if (string.IsNullOrEmpty(text)) return (false, null, null);
        var dogs = new List<DogInfo>();
        // A code takes six characters: in "001002" the breed is read from the '1' and the look
        // from the '2'. Leftover characters that fill no whole code are passed over, so 13
        // characters give two dogs.
        for (int at = 0; at + 2 * CodePart <= text.Length; at += 2 * CodePart)
            dogs.Add(new DogInfo
            {
                DogType = Extension03.ParseTEnum<DogType>(text[at + CodePart - 1]),
                DogDeformation = Extension03.ParseTEnum<DogDeformation>(text[at + 2 * CodePart - 1]),
            });
        // Text shorter than one code still counts as found, with an empty list and no last dog.
        return (true, dogs.LastOrDefault(), dogs);
    }

    /// <summary>For tables with one column a round.</summary>
    public static void InitLevelInformation(string[] values, ref LevelData levelData)
    {
        // A new breed goes before a new look when both cells are filled; with both empty, NewDog
        // keeps what the caller had in it.
        string newType = values[(int)LevelDataIndex.NewType], newLook = values[(int)LevelDataIndex.NewDeformation];
        if (newType.Length > 0) levelData.NewDog = SplitDogTypeAndDeformation(newType).last;
        else if (newLook.Length > 0) levelData.NewDog = SplitDogTypeAndDeformation(newLook).last;
        (levelData.Counter, levelData.RoundNum) = (Number(values, (int)LevelDataIndex.Counter), Number(values, (int)LevelDataIndex.RoundNum));
        levelData.RoundDatas = new List<EachRoundData>();
        for (int k = 0; k < levelData.RoundNum; k++) levelData.RoundDatas.Add(new EachRoundData { DogNumber = Number(values, (int)LevelDataIndex.RoundDatasStart + k) });
    }

    /// <summary>All dogs that the levels up to this one have brought.</summary>
    public static void InitAllAvailableDogTypeAndDeformation(string[] lines, ref LevelData levelData, int levelIndex)
    {
        Log.Info("初始化所有可用种类和变形的信息");
        (levelData.AvailableDogs ??= new List<DogInfo>()).Clear();
        // Starts at 1 to pass over the heading line, and includes the given level. Dogs named
        // twice are listed twice.
        for (int level = 1; level <= levelIndex; level++)
        {
            string[] values = Cells(lines[level]);
            foreach (LevelDataIndex column in new[] { LevelDataIndex.NewType, LevelDataIndex.NewDeformation })
                if (SplitDogTypeAndDeformation(values[(int)column]) is (true, _, var dogs)) levelData.AvailableDogs.AddRange(dogs);
        }
    }
}
