namespace BrickTower;

/// <summary>What templates call the objects, sounds and states that code looks for.</summary>
public static class DATA_NAME
{
    /// <summary>
    /// Names of objects with a sound: PlayerManager finds the first one below himself and takes its
    /// SoundSource.
    /// </summary>
    public static string AudioNAME_PickUp = "Player_PickUp", AudioNAME_TowerLevelUp = "TowerLevelUp", AudioNAME_ArcherShoot = "Archers_Shoot";

    /// <summary>
    /// Object names must match the templates to the letter, because FindGameObject returns null for
    /// a name it does not find.
    /// </summary>
    public static string NAME_CharactersParent = "CharactersParent", NAME_Grounds = "Grounds", NAME_PlayerParent = "Player(Clone)", NAME_PMGO = "Character_Blue";
    public static string NAME_CharacterUI = "Character Canvas", NAME_CharacterSlider = "Character Slider", NAME_CharacterHealthText = "Health Text";
    /// <summary>
    /// The joystick and the first camera rig are searched from the root of the player's tree, so
    /// they need not lie below him.
    /// </summary>
    public static string NAME_Vcam01 = "CM Vcam01", NAME_Vcam02 = "CM Vcam02", NAME_JoyStick = "Variable Joystick", NAME_TeachFinger = "Teach Finger", NAME_TeachText = "Teach Text";
    public static string NAME_MainCamera = "Main Camera", NAME_UICamera = "UI Cam", NAME_EventSystem = "EventSystem";
    /// <summary>
    /// Bases is searched from the player's parent, which leads to his own tower.
    /// </summary>
    public static string NAME_PlayerFoot = "Foot", NAME_CharacterHand = "Hand", NAME_ArcherHand = "ArcherHand", NAME_Bases = "Bases", NAME_Tower00 = "Tower00", NAME_Archers = "Archers";
    public static string NAME_BrickParent = "Bricks Parent", NAME_ArrowsParent = "Arrows Parent";
    public static string NAME_TowerLevelSlider = "LevelSlider", NAME_TowerLevelNumText = "LevelNumText", NAME_TowerUISliderFill = "Fill", NAME_TowerCanvas = "Tower Canvas";
    public static string NAME_Circle = "Circle", NAME_Sign = "Sign", NAME_BodyCenter = "Center", NAME_BodyLeftSide = "Side Left", NAME_BodyRightSide = "Side Right";

    /// <summary>
    /// Running and standing have one state each with bricks and one without; PlayerManager chooses
    /// by whether his pile is empty.
    /// </summary>
    public static string ANIMENAME_RunBrick = "RunBrick", ANIMENAME_RunEmpty = "RunEmpty", ANIMENAME_IdleEmpty = "StandEmpty", ANIMENAME_IdleBrick = "StandBrick", ANIMENAME_Dead = "Dead";
    public static string ANIMENAME_TowerRotateAnime = "RotateScale";

    /// <summary>An archer's body, bow and bowstring.</summary>
    public static string BODYNAME_Body = "body.008", BODYNAME_Gong = "gong.005", BODYNAME_GongXian = "gongxian.005";
}
