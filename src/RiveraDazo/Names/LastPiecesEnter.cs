// What this game does in its own way.
using RiveraDazo.Kits.Launch;

namespace LastPiecesEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string keyPrefix => nameof(LastPiecesEnter);
    public static bool hasOldWindows => true;

    /// <summary>The table of chances, which the launch component holds.</summary>
    public static TextAsset onlyTable { get; set; }
}

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    AddExp, CanGradeUp, CtrlDown, CtrlUp, CtrlDrag, AddLevel, RestartGame, ClearDataComplete, LevelCreateComplete, LevelChange, RemovePiece,
    RemovePieceComplete, NextGame, LevelProgressChange, GameOver, UseChance, ChanceOver, PieceExplosion, SyncFocus, CheckRayPiece, ShowShipAnim,
    MoveBallToTarget, MoveBallStopFollow, HitFailed, TryChanceOver, ChangeCountChange, RestartShot, ResetCtrl, OverCheckTime,
}

/// <summary>Carries a text inside the game's template.</summary>
public class DataProxy : Component
{
    public TextAsset txtData;
}
