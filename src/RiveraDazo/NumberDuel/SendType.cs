namespace NumberDuelEnter;

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    PlayerMove, PlayerEnter, CreatePlayer, DestroyPlayer, LevelUp, AddEnemyDown, AddTile, AddEnemyTile, LevelClear, TileScaleChange, Replay,
    GameStart, PlayerDown, IntoSprint, MeetEnemy, CameraFollowUp, HideTextMesh, SetupCamera, CreateCamera,
}
