namespace CutPicture;

/// <summary>What part of the picture each piece is, and whether they are alike enough.</summary>
public static class AreaShares
{
    /// <summary>How far a share may be from the wanted one.</summary>
    const int Tolerance = 5;

    /// <summary>Whole percents that add up to 100.</summary>
    public static int[] Percents(IEnumerable<float> areas, float all)
    {
        int[] shares = [.. areas.Select(area => (int)MathF.Round(area / all * 100, MidpointRounding.AwayFromZero))];
        if (shares.Length == 0) return shares;
        int missing = 100 - shares.Sum();
        if (missing > 0) shares[Array.IndexOf(shares, shares.Min())] += missing;
        // Eight equal pieces were rounded up to 13 each: one by one the largest give back.
        for (; missing < 0; missing++) shares[Array.IndexOf(shares, shares.Max())]--;
        return shares;
    }

    /// <returns>Null when the pieces pass, or what is wrong with them.</returns>
    public static string Fault(IReadOnlyCollection<int> shares, int wanted)
    {
        if (shares.Count != wanted) return "块数不符合要求！";
        return shares.Any(share => Math.Abs(share - 100 / wanted) > Tolerance) ? "面积差距太大了！" : null;
    }

    public static bool ArePerfect(IReadOnlyCollection<int> shares) => shares.All(share => share == 100 / shares.Count);
}
