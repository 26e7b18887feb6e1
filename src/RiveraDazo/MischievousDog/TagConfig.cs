namespace MischievousDog;

/// <summary>What the tags mean here.</summary>
public static class TagConfig
{
    /// <summary>Ends birds, dogs and blocks.</summary>
    public static string dieTag = "tag1";

    /// <summary>Frightens a dog.</summary>
    public static string fallTag = "tag2";

    /// <summary>Birds.</summary>
    public static string bulletTag = "tag3";

    /// <summary>Needles, which end birds only. (The name is fixed.)</summary>
    public static string neeldleTag = "tag4";

    /// <summary>Ground that thuds under a bird.</summary>
    public static string blockBottom = "tag5";

    public static string blockTag = "tag6";
    public static string dogTag = "tag7";
}
