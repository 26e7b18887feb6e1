namespace LastPiecesEnter;

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    AddExp, CanGradeUp, CtrlDown, CtrlUp, CtrlDrag, AddLevel, RestartGame, ClearDataComplete, LevelCreateComplete, LevelChange, RemovePiece,
    RemovePieceComplete, NextGame, LevelProgressChange, GameOver, UseChance, ChanceOver, PieceExplosion, SyncFocus, CheckRayPiece, ShowShipAnim,
    MoveBallToTarget, MoveBallStopFollow, HitFailed, TryChanceOver, ChangeCountChange, RestartShot, ResetCtrl, OverCheckTime,
}
