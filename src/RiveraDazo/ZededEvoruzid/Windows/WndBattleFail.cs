namespace ZizedOzoziru.QoppGame;

/// <summary>Asks after a loss whether to go on. The game never opens it: the client does that.</summary>
public class WndBattleFail() : WindowBase("Battle", "WndBattleFail")
{
    public WndBattleMain BattleMain;

    UiObject m_Btn_More, m_Btn_Ad;

    protected override void DoInit()
    {
        (m_Btn_More, m_Btn_Ad) = (FindObject("m_Btn_More"), FindObject("m_Btn_Ad"));
        m_Btn_More.Get<Button>().onClick.AddListener(OnMore);
        m_Btn_Ad.Get<Button>().onClick.AddListener(OnAd);
    }

    void OnMore()
    {
        Hide();
        BattleMain.Restart();
        ZededEvoruzidEnter.Instance.Reset();
    }

    void OnAd()
    {
        Hide();
        BattleMain.OnStopBattle();
        ZededEvoruzidEnter.Instance.Fail();
    }
}
