namespace ZAZIzeves.Scripts.LevelHandle;

public static class ColorGenerator
{
    /// <summary>Any colour of the level, but none of the excluded ones while at least two are left.</summary>
    /// <param name="maxColors">Colours of the level.</param>
    /// <param name="exceptColors">Not these.</param>
    /// <param name="onlyNONEType">Kept for callers; has no effect.</param>
    public static int GenColor(int maxColors, int[] exceptColors, bool onlyNONEType)
    {
        int color;
        do color = Chance.Range(0, maxColors);
        while (exceptColors.Length < maxColors - 1 && exceptColors.Contains(color));
        return color;
    }
}
