namespace BrickRunnerEnter;

/// <summary>Shows the result once the client knows it, until the client's own card comes. The lane that he has reached adds its share to the prize.</summary>
public class Ending : Component
{
    public Label prize, times;
    bool isShown;

    public override void Update()
    {
        if (BrickRunnerEnter.Instance.State() == vusk.GAME_STATE.FINISH) Settle();
    }

    /// <summary>The result pays and uses up what he brought along, so for who leaves before it shows it shows now.</summary>
    public void Settle()
    {
        PlayerControl he = PlayerControl.instance;
        if (isShown || he == null || !he.gameOver) return;
        isShown = true;
        if (he.gameResult)
        {
            int more = (int)MathF.Round(ResultDlg.Prize * (he.worth - 1));
            // The dialog pays the prize itself, and saves.
            AppData.instance.moneyNum += more;
            prize.text = "+" + (ResultDlg.Prize + more);
            times.text = LineStraight.Times(he.worth);
            if (he.worth >= GroundInfo.StageWorth)
            {
                // On the stage a star with its number stands behind him. The prize is told above that.
                times.transform.parent.gameObject.SetActive(false);
                prize.transform.parent.localPosition = new Vector3(0, 20, 0);
            }
        }
        UIManager.instance.ShowDlg<ResultDlg>(null);
    }
}
