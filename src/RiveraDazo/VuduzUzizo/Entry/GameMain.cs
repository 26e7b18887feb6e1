using vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;
using GameManager = vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager.GameManager;

namespace vuskVuduzUzizo.Scripts;

/// <summary>Starts the collection as a program of its own. Within the client <see cref="GameMgr"/> does it.</summary>
public class GameMain : Component
{
    public override void Awake()
    {
        GameManager.Instance.Init(GameConst.GameName, GameConst.GameFrameRate, GameConst.designWidth, GameConst.designHeight, () => { }, true);
        Application.keepScreenOn = true;
        DownloadView.EnableGM = false;
        gameObject.AddComponent<DownloadView>().StartGame();
    }
}
