/*
 * Offers project-wide settings read-only through static properties, which read the asset that
 * ScriptableSingleton loads at first use.
 */
namespace ZivaraRurizuMiniGame;

public class GameSettings : ScriptableSingleton<GameSettings>
{
    [Stored] string _gameID = "";
    [Stored] bool _isVibrate, _isDebug;

    public static string gameID => instance._gameID;
    public static bool isVibrate => instance._isVibrate;
    public static bool isDebug => instance._isDebug;
}
