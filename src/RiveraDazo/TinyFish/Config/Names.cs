/*
 * Gathers the fixed names of prefabs, materials, sounds, clips and events. As constants they are
 * built into the code that uses them, so another assembly sees a changed value only after it is
 * built again.
 */
namespace RiveraDazo.TinyFish.Config;

public static class GamePrefabNameConst
{
    public const string FishTextView = "fishtextview", FishAmature = "fishamature", MainFish = "mainfish";
}

public static class GameMaterialNameConst
{
    /// <summary>
    /// GetMaterialPath turns it into "riveradazo/tinyfish/art/materials/waterwave.mat".
    /// </summary>
    public const string waterwave = "waterwave";
}

public static class AudioNameConst
{
    /// <summary>
    /// The spelling of "sucessMusic" is part of the value, so whatever is looked up by it must be
    /// spelled alike.
    /// </summary>
    public const string backgroundMusic = "backgroundMusic", startMusic = "startMusic", eatMusic = "eat", dieMusic = "die",
        ding = "ding", click = "click", sucessMusic = "sucessMusic", loseMusic = "loseMusic";
}

/// <summary>Clips of a fish. It opens its mouth in the first attack, and swallows in the second.</summary>
public static class AnimationNameConst
{
    /// <summary>
    /// A fish begins with stand, which FishBase plays without end.
    /// </summary>
    public const string stand = "stand", attack = "attack", attack1 = "attack_1", attack2 = "attack_2";
}

public static class GameEventNameConst
{
    public const string OnGameJoystickStart = "OnGameJoystickStart", OnGameJoystickUp = "OnGameJoystickUp",
        Main_ShowView = "Lobby_ShowGo", Main_CloseView = "Lobby_CloseDialog";

    /// <summary>Nobody sends these.</summary>
    public const string GameOver = "GameOver", OnGameJoystickDown = "OnGameJoystickDown", OnGameJoystickMoving = "OnGameJoystickMoving",
        OnTriggerEnterFish = "OnTriggerEnterFish";
}
