namespace RunAndShootEnter;

/// <summary>Short numbers and lists in cells.</summary>
public static class Common
{
    static readonly string[] units = ["", "k", "m", "b", "t", "aa", "ab"];

    /// <summary>1500 is "1.50k".</summary>
    public static string ConvertIntToString(int number) => number < 0 ? "-" + Short(-(long)number) : Short(number);

    public static string ConvertLongToString(long number) => number < 0 ? "负数" : Short(number);

    static string Short(long number)
    {
        if (number < 1000) return number.ToString();
        (int unit, long size) = (0, 1);
        while (unit < units.Length - 1 && number / size >= 1000) (unit, size) = (unit + 1, size * 1000);
        float shown = (float)number / size;
        return shown.ToString(shown < 10 ? "N2" : "N1") + units[unit];
    }

    /// <summary>Whole numbers with commas or blanks between them.</summary>
    public static List<int> ParseCommaString(string strComma) => strComma.Split([',', ' '], StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).ToList();

    /// <summary>So many times a gun of this grade can be improved.</summary>
    public static int GetHeightestLevelNumber(int gradeType) => gradeType is >= 1 and <= 4 ? gradeType : 0;
}
