// What this game does in its own way.
using RiveraDazo.Kits.Launch;

namespace WeaponStormEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string tables => "riveradazo/weaponstorm/prefab/refdata/";
    public static bool hasSounds => false;
    public static bool turnsToPoint => true;
    public static bool keepsInterface => true;
}

public enum GameState { None, Loading, Main, Battle, GameOver }

/// <summary>Colours are texts as the engine reads them, without alpha.</summary>
public partial class ToolMgr
{
    public override string ColorToHex(Color color) => base.ColorToHex(color)[..6];

    public override Color HexToColor(string hex)
    {
        if (!Color.TryParse(hex, out Color color)) Log.Error("Hex " + hex + " To Color Failed!");
        return color;
    }
}

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    LevelUp, Replay, LevelOver, DestroyPlayer, CreatePlayer, CameraMoveToPos, ChangePlayerState, AddDefeatEnemy, AddToPlayer, EnemyGetBeat,
    WeaponRemoveFromPlayer, EnemyAttack, EnemyCountChange, WeaponCountChange, AddToWeaponList, ClearOneWeapon, WallDown, ToNextPart, WeaponBlast,
    CameraShack, Blast, ShootWeapon, ShootEnemy, SkillValueChange, AddSKillValue, CameraMove, ShowGuideRoot, BossAttacked, ShowBoss, LeavePlayer,
    ClearSkillTimer, ShowBossHP, BossHPChange, CameraFocus, PlayerWin, EnemyWin, TryPointDown,
}

public abstract class MonoSingleton<T> : RiveraDazo.Kits.Launch.MonoSingleton<T> where T : MonoSingleton<T>;
