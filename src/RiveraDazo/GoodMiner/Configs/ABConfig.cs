namespace GoodMiner;

/// <summary>Bundles by what they hold.</summary>
public static class ABConfig
{
    public const string Audio = "audio", Atlas = "atlas";
}
