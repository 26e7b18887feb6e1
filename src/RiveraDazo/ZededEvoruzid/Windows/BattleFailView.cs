namespace ZizedOzoziru.QoppGame;

/// <summary>The same question as <see cref="WndBattleFail"/> on a canvas of its own. The game never opens it either.</summary>
public class BattleFailView : ViewBase
{
    /// <summary>The template gives both.</summary>
    public Button mBtnMore, mBtnAd;

    WndBattleMain mBattleMain;

    public WndBattleMain BattleMain { set => mBattleMain = value; }

    public static BattleFailView Create() => ViewStack.Instance.LoadView("riveradazo/zededevoruzid/prefab/assetbundle/sceneUi/battlefailview.prefab") as BattleFailView;

    public override void Awake()
    {
        base.Awake();
        mBtnMore.onClick.AddListener(OnMore);
        mBtnAd.onClick.AddListener(OnAd);
    }

    void OnMore()
    {
        Remove();
        mBattleMain.Restart();
        ZededEvoruzidEnter.Instance.Reset();
    }

    void OnAd()
    {
        mBattleMain.OnStopBattle();
        Remove();
        ZededEvoruzidEnter.Instance.Fail();
    }
}
