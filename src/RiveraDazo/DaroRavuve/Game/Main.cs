using vuskDaroRavuve.Scripts.UI;
using static System.FormattableString;

namespace vuskDaroRavuve.Scripts;

/// <summary>On top of a level: it wakes first and loads the sheets.</summary>
public class Main : Component
{
    public static Main instance;

    /// <summary>The scene that was asked for and is shown by <see cref="ShowMain"/> or <see cref="ShowLevel"/>.</summary>
    string mainAsyncOpr;

    static PlayerData playerData => DataManager.Instance.playerData;

    public override void Awake()
    {
        Tweens.StopAll();
        if (instance != null && instance != this)
        {
            gameObject.SetActive(false);
            Destroy(gameObject);
            return;
        }
        instance = this;
        ConfigDataManager.Instance.Datas.Load();
        AchievementIntDic reached = playerData.achieveReachCountDic;
        reached[AchievementType.CheckPointCount] = playerData.levelStep;
        reached[AchievementType.SunFlowerCount] = playerData.sunFlowerCount;
        reached[AchievementType.CropCount] = playerData.cropCollectedCount;
        playerData.comeBackTime = Clock.localNow.Ticks;
    }

    public override void OnApplicationQuit()
    {
        NoteLeaving();
        playerData.Save(true);
    }

    /// <summary>Gold comes in from now on, unless some still waits for him.</summary>
    public static void NoteLeaving()
    {
        if (playerData.isLeaving && OfflineUI.earned > 0) return;
        (playerData.leaveTime, playerData.isLeaving) = (Clock.localNow.Ticks, true);
    }

    public override void OnApplicationPause(bool paused)
    {
        if (!paused) playerData.comeBackTime = Clock.localNow.Ticks;
    }

    /// <summary>Whole numbers below ten get a zero in front.</summary>
    public static string FitZero(float num) => Invariant($"{MathF.Floor(num):00}");

    // Kept: scenes of the game as a program of its own. Nothing calls what follows.
    public void OpenLevel(int level) => Scenes.Load(Invariant($"Level{level}"));
    public void OpenMain() => Scenes.Load("SampleScene");
    public void LoadMain(Action callback) => Prepare("MainPrefab/Main", callback);
    public void LoadLevel(int level, Action callback) => Prepare(Invariant($"Level{level}"), callback);
    public void ShowMain() => Scenes.Load(mainAsyncOpr);
    public void ShowLevel() => Scenes.Load(mainAsyncOpr);

    // A scene's files lie beside the program: there is nothing to wait for before it is shown.
    void Prepare(string scene, Action callback)
    {
        mainAsyncOpr = scene;
        callback?.Invoke();
    }
}
