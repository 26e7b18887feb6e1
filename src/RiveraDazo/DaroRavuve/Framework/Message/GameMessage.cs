/*
 * Repeats the login name of GameEvent, so both constants reach the same listeners.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.Message;

public static class GameMessage
{
    public const string __PLATFORM_LOGIN_SUCCESS = GameEvent.__PLATFORM_LOGIN_SUCCESS;
}
