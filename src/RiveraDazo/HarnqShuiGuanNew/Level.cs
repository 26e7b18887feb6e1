namespace HarnqShuiGuanNew;

/// <summary>The root of a level. What belongs to the level alone ends with the event "LevelEnd".</summary>
public abstract class Level<T> : Component where T : Level<T>
{
    public static T Instance;

    public UIData uiData;
    public Camera mainCamera;

    /// <summary>Opened screens hang below it.</summary>
    [NotStored] public GameObject LevelRoot;
    [NotStored] public LevelState levelState;

    public override void Awake()
    {
        LevelRoot = gameObject;
        Instance = GetComponent<T>();
        Clock.targetFrameRate = 60;
    }

    public virtual void GameStart() { }
    public virtual void LevelStart() { }

    public override void OnDestroy()
    {
        Instance = null;
        EventManager.DispatchEvent("LevelEnd");
    }
}
