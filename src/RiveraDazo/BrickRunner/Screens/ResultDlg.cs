/*
 * Shows the panel for a win or a loss by PlayerControl.gameResult, and settles the run in AppData
 * at the same time. Ending opens it after adding the lane's extra share to moneyNum, so the one
 * SaveData here stores both sums. Its three buttons lead to App.OnClose.
 */
namespace BrickRunnerEnter;

/// <summary>How the run ended. It pays for a win each time it is shown, and the boards from the tray are used up.</summary>
public class ResultDlg : BaseDlg
{
    public const int Prize = 280;

    public Label lLev, lHome, lNext, lRetry, lHomeF, lComplete, lFailure;
    public GameObject winInfo, failInfo;

    /// <summary>One for each skin.</summary>
    public List<GameObject> playerList = new();

    /// <summary>Behind who has lost.</summary>
    public GameObject Light;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        (lHome.text, lNext.text, lRetry.text, lHomeF.text, lComplete.text, lFailure.text) = ("HOME", "NEXT", "RETRY", "HOME", "COMPLETE", "FAILURE");
        lLev.text = ConfigManager.LevelText();
        AppData data = AppData.instance;
        bool isWon = PlayerControl.instance.gameResult;
        winInfo.SetActive(isWon);
        failInfo.SetActive(!isWon);
        if (isWon)
        {
            // Only the flat prize: with a worth of 1.5, Ending has already added 280 * 0.5 = 140,
            // which makes 420.
            data.moneyNum += Prize;
            TopMoney.instance.RefreshMoney();
            SoundManager.instance.Play(SoundId.claps);
        }
        else
        {
            ShowPlayerObj();
            Light.SetActive(true);
        }
        // Stands after both branches, so a loss uses the boards up too, and before SaveData, which
        // would otherwise store the old count.
        data.curTankCount = 0;
        data.SaveData();
    }

    public void ShowPlayerObj()
    {
        for (int i = 0; i < playerList.Count; i++) playerList[i].SetActive(i == AppData.instance.nowPlayerId);
        playerList[AppData.instance.nowPlayerId].GetComponent<Animator>().Play("lose_00");
    }

    public override void OnHide()
    {
        // OnShow never turns it off, so a win shown after a loss would keep it.
        Light.SetActive(false);
        base.OnHide();
    }

    public void OnClickList(GameObject button)
    {
        Log.Info("AAAAAAAA");
        if (button.name is "BtnNext" or "BtnHome" or "BtnRetry") App.instance.OnClose();
    }

    public void CheckRedPacket() { }
}
