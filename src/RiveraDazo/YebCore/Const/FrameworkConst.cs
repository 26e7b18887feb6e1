namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Const;

public static class FrameworkConst
{
    public const string FrameworkVersion = "210826";
    public const string UiKitVersion = "3.4.0";

    // Truth values and a missing one, where services take texts only.
    public const string YES = "1";
    public const string NO = "0";
    public const string NULL = "null";
}
