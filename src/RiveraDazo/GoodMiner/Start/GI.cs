using Quenmoor;

namespace GoodMiner;

/// <summary>Where the whole game finds its managers. Each is read anew, because every opening brings a new scene.</summary>
public static class GI
{
    public static ICoroutineManager CoroutineMgr => SceneController.Instance.CurScene;
    public static IEventOperation EventCtrl => SceneController.Instance.CurScene;
    public static ICommandOperation CmdCtrl => SceneController.Instance.CurScene;
    public static ISceneController SceneCtrl => SceneController.Instance;
    public static ITimerManager TimerMgr => TimerManager.Instance;
}
