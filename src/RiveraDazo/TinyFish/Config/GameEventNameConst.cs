/*
 * Names of events as fixed texts, so that sender and listener can agree on one value.
 */
namespace RiveraDazo.TinyFish.Config;

public static class GameEventNameConst
{
    /// <summary>
    /// The last two values differ from their constants' names: Main_ShowView is "Lobby_ShowGo".
    /// </summary>
    public const string OnGameJoystickStart = "OnGameJoystickStart", OnGameJoystickUp = "OnGameJoystickUp",
        Main_ShowView = "Lobby_ShowGo", Main_CloseView = "Lobby_CloseDialog";

    /// <summary>Nobody sends these.</summary>
    public const string GameOver = "GameOver", OnGameJoystickDown = "OnGameJoystickDown", OnGameJoystickMoving = "OnGameJoystickMoving",
        OnTriggerEnterFish = "OnTriggerEnterFish";
}
