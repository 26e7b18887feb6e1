// What this game does in its own way.
using RiveraDazo.Kits.Launch;

namespace NumberDuelEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string keyPrefix => nameof(NumberDuelEnter);

    // Kept: another game's folder. This one has no tables.
    public static string tables => "riveradazo/stackladder/prefab/refdata/";
}

public class GameObjectPool : RiveraDazo.Kits.Launch.GameObjectPool<GameObjectPool>;

public enum GameState { None, Loading, Main, Battle, GameOver, Clear }

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    PlayerMove, PlayerEnter, CreatePlayer, DestroyPlayer, LevelUp, AddEnemyDown, AddTile, AddEnemyTile, LevelClear, TileScaleChange, Replay,
    GameStart, PlayerDown, IntoSprint, MeetEnemy, CameraFollowUp, HideTextMesh, SetupCamera, CreateCamera,
}
