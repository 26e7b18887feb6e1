namespace ZizedOzoziru.QoppGame;

/// <summary>Leads back after a win. The game never opens it: the client does that.</summary>
public class WndBattleWin() : WindowBase("Battle", "WndBattleWin")
{
    public WndBattleMain BattleMain;

    UiObject m_Btn_Back;

    protected override void DoInit()
    {
        m_Btn_Back = FindObject("m_Btn_Back");
        m_Btn_Back.Get<Button>().onClick.AddListener(OnBack);
    }

    void OnBack()
    {
        Hide();
        BattleMain.OnStopBattle();
        ZededEvoruzidEnter.Instance.Close();
    }
}
