namespace DadorevUvurazEnter;

/// <summary>The level that is played, as its text says. A text has lines with a keyword, and rows of places in the catalogue.</summary>
public static class LevelData
{
    public const int Columns = 11, Rows = 70;

    /// <summary>A place in the catalogue for each cell, row by row.</summary>
    public static readonly int[] map = new int[Columns * Rows];

    public static float limitAmount = 40;
    public static TargetManager targetManager;

    /// <summary>The level's colours in the order in which its rows first name them.</summary>
    public static readonly Dictionary<int, ItemColor> colorsDict = new();

    /// <summary>How many colours there are where the rows name none.</summary>
    public static int colors;
    public static int star1, star2, star3;
    public static int maxCols, maxRows;

    /// <summary>0 hides the lamp of a power-up: fire, plant, water, three bubbles.</summary>
    public static readonly int[] powerups = new int[4];

    /// <summary>Moves that are left.</summary>
    public static float LimitAmount { get => limitAmount; set => limitAmount = Math.Max(0, value); }

    static DadorevUvurazEnter entry => DadorevUvurazEnter.Instance;

    /// <summary>Reads only what the level asks for.</summary>
    public static bool LoadLevel(int level)
    {
        ProcesDataFromString(entry.GetLevelMapText(level));
        return true;
    }

    /// <param name="callback">Takes the rows and columns.</param>
    public static void LoadLevel(Action<int, int> callback)
    {
        int level = Preferences.GetInt("OpenLevel");
        if (level == 0) level = 1;
        mainscript.Instance.currentLevel = level;
        Log.Info("LoadLevel  -----------------  currentLevel:" + level);
        LoadDataFromLocal(level);
        callback(maxRows, maxCols);
    }

    static void LoadDataFromLocal(int level) => ProcessGameDataFromString(entry.GetLevelMapText(level));

    /// <summary>(The name is fixed, with its missing letter.)</summary>
    static void ProcesDataFromString(string text)
    {
        foreach (string line in Lines(text))
            if (Value(line, "MODE") is { } mode) SetTarget((TargetType)int.Parse(mode));
    }

    static string[] Lines(string text) => text.Split('\n', StringSplitOptions.RemoveEmptyEntries);

    static string Value(string line, string keyword) => line.StartsWith(keyword + " ", StringComparison.Ordinal) ? line[keyword.Length..].Trim() : null;

    static int[] Numbers(string text) => Array.ConvertAll(text.Split('/', StringSplitOptions.RemoveEmptyEntries), int.Parse);

    public static void ProcessGameDataFromString(string text)
    {
        colorsDict.Clear();
        Array.Clear(map);
        int row = 0, cubs = 0;
        foreach (string line in Lines(text))
        {
            if (Value(line, "MODE") is { } mode) SetTarget((TargetType)int.Parse(mode));
            else if (Value(line, "SIZE") is { } size) (maxCols, maxRows) = (Numbers(size)[0], Numbers(size)[1]);
            // The first number names the kind of limit; there are only moves.
            else if (Value(line, "LIMIT") is { } limit) LimitAmount = Numbers(limit)[1];
            else if (Value(line, "COLOR LIMIT") is { } limited) colors = int.Parse(limited);
            else if (Value(line, "STARS") is { } stars) (star1, star2, star3) = (Numbers(stars)[0], Numbers(stars)[1], Numbers(stars)[2]);
            else if (Value(line, "POWERUPS") is { } switches) Array.Copy(Numbers(switches), powerups, powerups.Length);
            else cubs += ReadRow(line, row++);
        }
        if (colorsDict.Count == 0) FallBackOnColors();
        SetTotalTargetCount(targetManager.targetType switch { TargetType.Top => 6, TargetType.Round => 1, _ => cubs });
    }

    /// <returns>The cubs in it.</returns>
    static int ReadRow(string line, int row)
    {
        List<ItemKind> items = LevelEditorBase.THIS.items;
        int cubs = 0, column = 0;
        foreach (string token in line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int place = int.Parse(token);
            ItemKind kind = items[place];
            bool isColoured = kind.itemType is ItemTypes.Simple or ItemTypes.Cub && kind.color is not (ItemColor.random or ItemColor.Unbreakable);
            if (place > 0 && isColoured && !colorsDict.ContainsValue(kind.color)) colorsDict.Add(colorsDict.Count, kind.color);
            if (place > 0 && kind.itemType == ItemTypes.Cub) cubs++;
            map[column++ + maxCols * row] = place;
        }
        return cubs;
    }

    static void FallBackOnColors()
    {
        ItemColor[] more = [ItemColor.BLUE, ItemColor.GREEN, ItemColor.VIOLET];
        colorsDict.Add(0, ItemColor.YELLOW);
        colorsDict.Add(1, ItemColor.RED);
        // There are no more than five.
        for (int i = 0; i < Math.Min(colors - 2, more.Length); i++)
        {
            ItemColor color = ItemColor.YELLOW;
            while (colorsDict.ContainsValue(color)) color = more[Chance.Range(0, more.Length)];
            colorsDict.Add(i + 2, color);
        }
    }

    public static void SetTarget(TargetType type)
    {
        targetManager = new TargetManager(type);
        if (type == TargetType.RescuePets) targetManager.target = new CubTarget();
        else Log.Error("Please add some cubs to the level!");
    }

    public static TargetType GetTarget()
    {
        if (targetManager is null) LoadLevel(Preferences.GetInt("OpenLevel", 1));
        return targetManager.targetType;
    }

    public static bool IsTargetCubs() => targetManager is { targetType: TargetType.RescuePets };
    public static int GetTargetCount() => targetManager.target.target_count;
    public static int GetTotalTargetCount() => targetManager.target.total_target_count;
    public static void AddTargetCount(int inc) => targetManager.target.AddTargetCount(inc);
    public static void SetTotalTargetCount(int n) => targetManager.target.total_target_count = n;

    /// <summary>A level is won only with a star.</summary>
    public static bool CheckTargetComplete() => targetManager.target.CheckTargetComplete() && mainscript.Instance.stars > 0;

    public static TargetType GetTargetOnLevel(int level)
    {
        LoadLevel(level);
        return GetTarget();
    }
}
