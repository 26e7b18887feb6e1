namespace WeaponStormEnter;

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
