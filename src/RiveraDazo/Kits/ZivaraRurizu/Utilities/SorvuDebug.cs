/*
 * Forwards the debug flag of GameSettings, read anew at each use.
 */
namespace ZivaraRurizuMiniGame;

public static class SorvuDebug
{
    public static bool isDebug => GameSettings.isDebug;
}
