// What this game does in its own way.
using System;
using RiveraDazo.Kits.Launch;

namespace DrawPunchEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string windowParts => "Prefab/";
    public static string materials => "Art/Materials/";
    public static bool asksLoader => true;
    public static bool hasOldWindows => true;
    public static bool closesWindows => false;
}

/// <summary>Effects, called like their templates.</summary>
public enum ParticleType { None, Fx_hit, Fx_skill_1, Fx_skill_2, Fx_skill_3, Effect_Win, Smoke, Fx_cannon }

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    AddExp, CanGradeUp, CtrlDown, CtrlUp, CtrlDrag, CreatePlayerComplete, EnemyDeath, PlayerDeath, RestartGame, GameWin, GameLoss, AddLevel, HideLine,
    LevelCreateComplete, LevelChange, ClearComplete, TryCreateBullet, ShowNearEnemy, HideNearEnemy, TryShowNearEnemy, PlayerATK, EnemyATK,
    TryCreatePlayerBullet, PlayerMoveComplete, BeforeBattleBonus, CreateTrapCannonBullet, SkillComplete, SkillStart, PlayerTrapATK, GameStart,
    GameBattleStart,
}
