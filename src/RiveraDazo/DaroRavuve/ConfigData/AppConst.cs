namespace vuskDaroRavuve.Scripts;

public static class AppConst
{
    /// <summary>Kept: nothing reads it.</summary>
    public static bool isDebug = true;
}
