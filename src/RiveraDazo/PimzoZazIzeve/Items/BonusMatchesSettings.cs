namespace ZAZIzeves.Scripts.Items;

/// <summary>The table of bonuses. Their numbers run without a gap.</summary>
public class BonusMatchesSettings : DataAsset
{
    public BonusMatch[] BonusMatches = [];

    /// <summary>For a group of some blocks, or null.</summary>
    public BonusMatch Of(int blocks) => Array.Find(BonusMatches, match => match.minMatches <= blocks && blocks <= match.maxMatches);
}
