using System.Collections;

namespace RunAndShootEnter;

/// <summary>The screen before a run, which begins by itself.</summary>
public class MainWindow : Component
{
    public static MainWindow Instance;

    public override void Awake() => Instance = this;
    public override void OnEnable() => StartTask(Begin());

    IEnumerator Begin()
    {
        yield return null;
        OnStartGame();
    }

    public void MapToMainWindow() => CameraControl.Instance.ChangeCamera(CameraShowType.Main);
    public void OnStartGame() => UIMgr.Instance.ChangeWindow(UIWindowID.Playing);
}
