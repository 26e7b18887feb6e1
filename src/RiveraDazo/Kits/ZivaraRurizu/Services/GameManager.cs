namespace ZivaraRurizuMiniGame;

/// <summary>Sets the pace, and keeps the screen bright.</summary>
public class GameManager : DontDestroyOnLoadSingleton<GameManager>
{
    public static readonly object WaitForEndOfFrame = Wait.FrameEnd;

    public override void Start()
    {
        Clock.targetFrameRate = 60;
        Application.keepScreenOn = true;
    }
}
