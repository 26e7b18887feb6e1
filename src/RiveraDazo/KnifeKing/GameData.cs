namespace KnifeKing;

/// <summary>The tables of the game.</summary>
public class GameData
{
    public static readonly Level[] levelArray = [.. new (int target, int scene)[]
    {
        (100, 2), (200, 3), (30, 2), (70, 2), (200, 3), (360, 3), (300, 2), (260, 3), (200, 2), (120, 2), (180, 1), (420, 3),
        (300, 2), (250, 3), (460, 2), (350, 1), (550, 3), (550, 3), (800, 2), (350, 3), (350, 1), (650, 2), (500, 3), (650, 3),
        (550, 2), (780, 1), (800, 2), (600, 2), (800, 3), (600, 3), (800, 1), (1300, 3), (1450, 2), (1400, 2), (800, 3), (1200, 1),
        (1000, 3), (1250, 2), (1250, 2), (1100, 2), (1350, 1), (950, 3), (1100, 2), (1050, 3), (1450, 2), (1450, 2), (1550, 3), (1450, 3),
    }.Select((row, i) => new Level { id = i + 1, targetScore = row.target, sceneType = row.scene })];

    /// <summary>0 day, 1 evening, 2 night, 3 dawn: twelve levels each.</summary>
    public static int HourOf(int level) => (level - 1) / 12;

    /// <summary>How many hits in a row lead to which multiplier.</summary>
    public static readonly Carom[] caromArray =
        [new() { multi = 2, targetCount = 2 }, new() { multi = 3, targetCount = 30 }, new() { multi = 4, targetCount = 70 }, new() { multi = 5, targetCount = 150 }];

    /// <summary>Seconds that a combo lasts without a new hit.</summary>
    public static float caromTime = 5;

    /// <summary>The sounds "fruit1" and "fruit2" take turns. Kept: the count is one more than there are.</summary>
    public static int fruitSoundCount = 3, currentFruitSound = 1;

    /// <summary>The hits that a multiplier takes; for one beyond the table those of the last.</summary>
    public static int GetCaromMultiple(int multi) => (caromArray.FirstOrDefault(c => c.multi == multi) ?? caromArray[^1]).targetCount;

    /// <summary>The next of the sounds 1 to <paramref name="count"/> - 1, which take turns.</summary>
    internal static int NextSound(int now, int count) => now + 1 >= count ? 1 : now + 1;
}
