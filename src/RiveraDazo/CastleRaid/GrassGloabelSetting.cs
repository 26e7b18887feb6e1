namespace CastleRaid;

/// <summary>The fixed numbers of the grass, in pixels. (The name is fixed: global settings.)</summary>
public static class GrassGloabelSetting
{
    /// <summary>The physics layer that blocks the view.</summary>
    public const string OBSTACLE_LAYER = "Water";

    /// <summary>Of the circle that a finger digs, and of the one that <see cref="DIG_SEGMENTS"/> is meant for.</summary>
    public const float DIG_RADIUS = 80;
    public const int DIG_SEGMENTS = 36;

    /// <summary>Of the circle that a finger takes out of the picture.</summary>
    public const float DIGGRASS_RADIUS = 80;

    /// <summary>Of a tuft.</summary>
    public const float GRASS_SCALE = 100;

    /// <summary>Whoever is as fast as this along one axis runs.</summary>
    public const float CHARACTER_RUN_JUDGE = 15;

    public const float BRUSH_SCALE = 160, SCREEN_WIDTH = 1920, SCREEN_HIGHT = 1080;
}
