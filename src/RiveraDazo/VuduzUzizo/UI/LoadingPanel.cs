namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Prepares all that levels share, and then lets the first one begin.</summary>
public class LoadingPanel : BasePanel
{
    public override void InitComponents() { }
    public override void Show(object info) => LoadComplete();

    void LoadComplete()
    {
        LevelConfig.Instance.Init();
        UIManager.Instance.Init();
        ParticleMgr.Instance.Init();
        LevelMgr.Instance.Init();
        EventManager.Instance.TriggerEvent(EventDefine.RES_LOADED);
        UIManager.Instance.Close(UIDefine.LoadingPanel, null);
    }
}
