namespace StackLadderEnter;

/// <summary>While something loads. Nothing in this game takes so long, so it shows nothing.</summary>
public class LoadingWindow : BaseWindowWrapper<LoadingWindow>
{
    protected override void InitMsg() => Send.RegisterMsg(SendType.LoadingProgress, OnLoadingProgress);
    protected override void ClearMsg() => Send.UnregisterMsg(SendType.LoadingProgress, OnLoadingProgress);

    void OnLoadingProgress(object[] _) { }
}
