/*
 * Opens with a coroutine that fills one TankShopItem for each row of the gun table, then scrolls
 * towards the player's best gun and refreshes the money. Rows are made once and reused at later
 * openings. TankShopItem calls OnRefresh through Instance after a film has paid for a gun and
 * before it offers a better one.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Sells guns for the board: a row for each, filled one after the other.</summary>
public class TankShopDlg : BaseDlg
{
    /// <summary>Height of a row, and how many are seen above the best gun.</summary>
    const float RowHeight = 273;

    const int Above = 5;

    public static TankShopDlg Instance;

    public Label coin, diamonds;
    public TankShopItem item;

    /// <summary>The scrolled list.</summary>
    public Transform content;
    public List<TankShopItem> items = new();
    public ClipPlayer anim;

    /// <summary>Rows slide in from there.</summary>
    public Vector3 v3 = new(600, 0, 0);

    public override void Awake() => Instance = this;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        StartTask(Fill());
    }

    IEnumerator Fill()
    {
        Transform list = item.transform.parent;
        list.localPosition = Vector3.zero;
        // Rows from an earlier opening go back to their starting place, so that they can slide in
        // again.
        foreach (TankShopItem row in items) row.content.transform.localPosition = v3;
        List<TankInfo> guns = ConfigManager.Instance.tankConfig.infos;
        for (int i = 0; i < guns.Count; i++)
        {
            // True only while row i has not been made yet; later openings skip the copying.
            if (i == items.Count)
            {
                items.Add(Copy(item.gameObject, list).GetComponent<TankShopItem>());
                items[i].gameObject.SetActive(true);
                items[i].name = i.ToString();
            }
            items[i].OnShow(guns[i]);
            // Spreads the work and staggers the rows: 40 guns would take at least 1.2 seconds, and
            // scrolling starts only after the last.
            yield return Wait.Seconds(0.03f);
        }
        int best = AppData.Instance.curMaxTankLevel;
        // With best gun 8 the list moves by 273 * (8 - 5) = 819; up to gun 5 it stays at the top.
        content.TweenLocalPositionAxis(1, best > Above ? RowHeight * (best - Above) : 0, 0.5f);
        OnRefresh();
    }

    /// <summary>
    /// Writes to the labels of TopDlg, not to coin and diamonds here.
    /// </summary>
    public void OnRefresh()
    {
        AppData data = AppData.Instance;
        TopDlg._instance.coinCount.text = UIManager.Instance.SetNumGUI(data.coinCount);
        TopDlg._instance.diamondsCount.text = UIManager.Instance.SetNumGUI(data.diamonds);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        if (((GameObject)button).name != "HideBtn") return;
        anim.Play("TankShopDlg_Exit");
        StartTask(UIManager.Instance.AnimListener(anim, "TankShopDlg_Exit", () =>
        {
            UIManager.Instance.HideDlg<TankShopDlg>(false);
            MainLayer._instance.OnRefresh();
        }));
    }
}
