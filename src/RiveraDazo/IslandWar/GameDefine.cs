namespace IslandVaz;

/// <summary>Kinds, states and phases, and where the templates are. (A "Solider" is a soldier everywhere in this game; the names are fixed.)</summary>
public static class GameDefine
{
    /// <summary>Ready shows boats and island, Embattle is for filling the boats.</summary>
    public enum EGameState { Ready, Embattle, Battle, Over, Reset }

    /// <summary>Embattle: stands in a boat that is being filled.</summary>
    public enum ECampType { Embattle, Player, Enemy }

    public enum ESoliderState { None, Idle, Think, Move, Atk, Dead, Over }
    public enum EBuildingType { Home, Solider, Gold }
    public enum ESoliderType { Infantry = 1, Ironguard, RoyalGuard, ArcticWolf, AxeThrower, Archer, Hunter, FireMage, IceMan, Bombman }
    public enum EResType { Stage }
    public enum EBuffType { MoveSpeed }

    /// <summary>Numbers of navigation areas. Walls have one of their own: soldiers walk on the first alone.</summary>
    public enum ENavMeshAreaType { Walkable, NotWalkable, Jump }

    public enum EGuideStep { None, EmbattleBtn, WaitEmbattleView, Drag1, Drag2, SureBtn, BattleBtn, PutBoat, GuideLevel2, GuideRotate }

    const string Folder = "riveradazo/islandwar/", Art = Folder + "art/prefab/";

    public const string
        PREFAB_GAME = Folder + "prefabs/game.prefab",
        DATA_LEVEL = Folder + "data/static/level.csv",
        DATA_SOLIDER = Folder + "data/static/soldires.csv",
        CONFIG_LEVEL_FORMAT = Folder + "prefabs/levelconfig/{0}.json",
        KEY_GROUP_FORMAT = Art + "group/group{0}.prefab",
        KEY_SOLIDER_FORMAT = Art + "solider/{0}.prefab",
        KEY_BATTLE_BOAT = Art + "battleboat.prefab",
        KEY_SOLIDER_HEAD_UI = Art + "soliderheadui.prefab",
        KEY_SOLIDER_DEATH_BLUE = Art + "soliderdeathblue.prefab",
        KEY_SOLIDER_DEATH_RED = Art + "soliderdeathred.prefab",
        KEY_BUILDING_BREAK = Art + "building/build_break.prefab",
        KEY_BARRICADE_BREAK = Art + "building/wall_break.prefab";

    public static readonly int
        LAYER_EMBATTLE_SLOT = LayerMask.NameToLayer("L12"),
        LAYER_ISLAND = LayerMask.NameToLayer("L13"),
        LAYER_WATER = LayerMask.NameToLayer("L14"),
        LAYER_OBSTACLE = LayerMask.NameToLayer("L15"),
        MASK_EMBATTLE_SLOT = 1 << LAYER_EMBATTLE_SLOT,
        MASK_ISLAND = 1 << LAYER_ISLAND,
        MASK_WATER = 1 << LAYER_WATER,
        MASK_OBSTACLE = 1 << LAYER_OBSTACLE;

    /// <summary>What the hint says at each step; the others have none.</summary>
    public static readonly IReadOnlyDictionary<EGuideStep, int> GuideDesDict = new Dictionary<EGuideStep, int>
    {
        [EGuideStep.EmbattleBtn] = 27110001, [EGuideStep.Drag1] = 27110002, [EGuideStep.Drag2] = 27110003, [EGuideStep.BattleBtn] = 27110004,
        [EGuideStep.PutBoat] = 27110005, [EGuideStep.GuideLevel2] = 27110006, [EGuideStep.GuideRotate] = 27110007,
    };

    /// <summary>These need a free line of sight.</summary>
    public static bool IsRanged(this ESoliderType type) => type is >= ESoliderType.Archer and <= ESoliderType.IceMan;

    public static ECampType Opponent(this ECampType camp) => camp == ECampType.Enemy ? ECampType.Player : ECampType.Enemy;
}
