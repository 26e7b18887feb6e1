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

    /// <summary>The frame rate before the level, which comes back after it.</summary>
    [NotStored] public int temp;

    public override void Awake()
    {
        LevelRoot = gameObject;
        Instance = GetComponent<T>();
        temp = Clock.targetFrameRate;
        Clock.targetFrameRate = 60;
    }

    public virtual void GameStart() { }
    public virtual void LevelStart() { }

    public override void OnDestroy()
    {
        Instance = null;
        Clock.targetFrameRate = temp;
        EventManager.DispatchEvent("LevelEnd");
    }
}
