/// <summary>
/// Holds version texts as constants, which compilers copy into the assemblies using them.
/// </summary>
public static class GameVersion
{
    public const string ANDROID = "1.0.0", IOS = "1.0", WP = "1.0.0.0";
}
