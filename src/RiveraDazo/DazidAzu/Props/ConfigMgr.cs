namespace DazidAzu;

/// <summary>How the runner tells what he meets.</summary>
public static class ConfigMgr
{
    /// <summary>A plank that turns its own way.</summary>
    public static string Tag1 = "tag1";

    /// <summary>The goal.</summary>
    public static string Tag2 = "tag2";

    /// <summary>Spikes in the ground.</summary>
    public static string Tag3 = "tag3";

    /// <summary>Water.</summary>
    public static string Tag4 = "tag4";

    /// <summary>Makes him three times as fast.</summary>
    public static string Tag5 = "tag5";

    /// <summary>A wall of bricks.</summary>
    public static string Tag6 = "tag6";

    /// <summary>Something loose.</summary>
    public static string Tag7 = "tag7";

    /// <summary>A fan.</summary>
    public static string Tag8 = "tag8";

    /// <summary>A door.</summary>
    public static string Tag9 = "tag9";

    /// <summary>Lets its car go.</summary>
    public static string Tag10 = "tag10";

    /// <summary>A bridge for light people.</summary>
    public static string Tag11 = "tag11";

    /// <summary>A car.</summary>
    public static string Tag12 = "tag12";

    /// <summary>A seesaw, and the marks at its ends.</summary>
    public static string Tag13 = "tag13", Tag14 = "tag14";

    /// <summary>Stairs; whoever stands here for long has lost.</summary>
    public static string Tag15 = "tag15";

    /// <summary>Places where a guide explains the fan, the water, and two ways that part.</summary>
    public static string Tag16 = "tag16", Tag17 = "tag17", Tag18 = "tag18", Tag19 = "tag19";
}
