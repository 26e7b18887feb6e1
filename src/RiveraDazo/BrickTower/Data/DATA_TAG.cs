namespace BrickTower;

/// <summary>A character and its tower share a tag, and each arrow is called after the tag of the tower that shot it.</summary>
public static class DATA_TAG
{
    /// <remarks>Kept: nobody asks for it. A tower whose owner has died takes the player's tag.</remarks>
    public static string TAG_PublicTower = "tag14";
    public static string TAG_Player = "tag15";
    public static string[] TAG_Enemies = ["tag1", "tag2", "tag3", "tag4", "tag5", "tag6", "tag7", "tag8", "tag9", "tag10"];
    public static string TAG_Brick = "tag11", TAG_Arrow = "tag13";

    /// <summary>What makes faster, draws bricks, and heals.</summary>
    public static string TAG_Acc = "tag16", TAG_Magnet = "tag17", TAG_Heart = "tag18";

    /// <summary>The space around the player that tells a tower whether he is still there.</summary>
    public static string TAG_BrickTrigger = "tag19";
}
