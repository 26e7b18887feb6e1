namespace DrawPunchEnter;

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
