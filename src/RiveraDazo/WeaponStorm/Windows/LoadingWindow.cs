namespace WeaponStormEnter;

/// <summary>While the game starts. That takes no time, so it shows nothing.</summary>
public class LoadingWindow : BaseWindowWrapper<LoadingWindow>
{
    protected override void InitMsg() => Send.RegisterMsg(SendType.LoadingProgress, OnLoadingProgress);
    protected override void ClearMsg() => Send.UnregisterMsg(SendType.LoadingProgress, OnLoadingProgress);

    void OnLoadingProgress(object[] _) { }
}
