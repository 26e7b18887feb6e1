namespace RuduvOdururoEnter;

/// <summary>The screen between two roads: the board, and the way to everything else.</summary>
public class MainLayer : BaseLayer
{
    public static MainLayer _instance;

    public ClipPlayer anima;
    public List<Animator> animators = new();
    public GameObject maskTip, sceneTip, DaliyBtn, _dressModel, _buildModel;
    public bool maxAd;
    public int maxID = 1;

    public override void Awake() => _instance = this;

    public void CheckLv() { }
    public void CheckMask() { }
    public void StartBtn() => UIManager.Instance.ShowLayer<RunLayer>(null);
    public void FreshTake() { }
    public void CoinBeat() { }
    public void CoinCollect(double count) { }
    public void DiamondsCollect(double count) { }
    public void ProfitRate() { }
    public void QuickRate() { }
    public void DelAreaPlane(double coin) { }
    public void OnRefresh() { }
    public void ShowCurExp() { }
    public void RefreshNum() { }
}
