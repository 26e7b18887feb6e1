using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.GameGUI;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts;

/// <summary>Gives lives back with time, also with the time in which nobody played.</summary>
public class LifeTimer : Component
{
    public Label text;

    /// <summary>Seconds for one life.</summary>
    public float TotalTimeForRestLife;

    /// <summary>The time away was counted, or was no use to anybody; now the seconds run.</summary>
    public bool startTimer;
    public GameSettings gameSettings;

    static GameManager manager => GameManager.Instance;
    static GUICounter lives => GameManager.Instance.lives;

    public override void Awake()
    {
        gameSettings = ResourceAssets.Instance.gameSettings;
        TotalTimeForRestLife = gameSettings.TotalTimeForRestLifeHours * 3600 + gameSettings.TotalTimeForRestLifeMin * 60 + gameSettings.TotalTimeForRestLifeSec;
    }

    public override void OnEnable() => startTimer = false;

    /// <summary>From here on the time counts as away: what has run already gives no second life.</summary>
    public override void OnDisable()
    {
        if (startTimer) Keep();
    }

    public override void Update()
    {
        bool isFull = lives.GetValue() >= gameSettings.CapOfLife;
        if (startTimer)
        {
            if (!isFull) TimeCount(Clock.deltaTime);
        }
        else if (ServerTime.THIS != null && ServerTime.THIS.dateReceived) startTimer = isFull || CheckPassedTime();
        Show();
    }

    void Show()
    {
        int rest = (int)manager.RestLifeTimer, hours = rest / 3600, minutes = rest / 60 % 60, seconds = rest % 60;
        if (lives.GetValue() >= gameSettings.CapOfLife) text.text = "Full";
        else if (gameSettings.TotalTimeForRestLifeHours < 1) text.text = $"{rest / 60:00}:{seconds:00}";
        else text.text = $"{hours:00}:{minutes:00}:{seconds:00}";
    }

    /// <returns>Whether lives are still missing.</returns>
    public bool CheckPassedTime()
    {
        if (ServerTime.IsNever(GameManager.DateOfExit)) GameManager.DateOfExit = ServerTime.now.Written();
        float passed = (float)(ServerTime.now - Dates.Read(GameManager.DateOfExit, ServerTime.now)).TotalSeconds;
        if (passed > TotalTimeForRestLife * (gameSettings.CapOfLife - lives.GetValue()))
        {
            lives.RestoreDefault();
            manager.RestLifeTimer = 0;
            return false;
        }
        TimeCount(passed);
        return true;
    }

    /// <summary>Lets seconds pass. They give one life at most.</summary>
    public void TimeCount(float seconds)
    {
        if (manager.RestLifeTimer <= 0) ResetTimer();
        manager.RestLifeTimer -= seconds;
        if (manager.RestLifeTimer > 1 || lives.GetValue() >= gameSettings.CapOfLife) return;
        lives.IncrementValue(1);
        ResetTimer();
    }

    public void ResetTimer() => manager.RestLifeTimer = TotalTimeForRestLife;

    public override void OnApplicationPause(bool paused)
    {
        if (paused) Keep();
        else startTimer = false;
    }

    public override void OnApplicationQuit() => Keep();

    static void Keep()
    {
        GameManager.DateOfExit = ServerTime.now.Written();
        Preferences.SetText(GameManager.DateKey, GameManager.DateOfExit);
        Preferences.SetFloat(GameManager.RestKey, manager.RestLifeTimer);
        Preferences.Save();
    }
}
