using Quenmoor;

namespace GoodMiner;

/// <summary>Moves the current scene in each frame and keeps the player's data. The first opening makes it, and it stays.</summary>
public class GameManager : Component
{
    public static GameManager Instance { get; private set; }

    public GameCanvas gameCanvas;
    LevelGManager m_levelManager;
    SceneController m_sceneController;

    public LevelGManager levelManager => m_levelManager ??= new();

    public override void Awake()
    {
        Instance = this;
        Persist(gameObject);
        m_sceneController = SceneController.Instance;
        ArchiveLocalRWTool.TryReadArchive();
    }

    public override void Update() => m_sceneController.CurScene.Update();

    public override void OnApplicationPause(bool paused) => ArchiveLocalRWTool.AsyncSaveArchive();

    public override void OnApplicationQuit()
    {
        ArchiveLocalRWTool.AsyncSaveArchive();
        ArchiveLocalRWTool.Finish();
    }
}
