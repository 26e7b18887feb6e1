using RiveraDazo.Kits;

namespace RuduvOdururoEnter;

/// <summary>The player's level has risen: diamonds, and a place on the board for beginners, coins for the others.</summary>
public class UpgradeDlg : BaseDlg
{
    /// <summary>Up to this level the board grows from its first places.</summary>
    const int LastPlace = 9, Places = 12;

    public Label level, coin, diamonds;

    /// <summary>The new place.</summary>
    public GameObject parking;
    public GameObject doubleBtn, tip;

    /// <summary>Diamonds to come.</summary>
    public float haveDia;

    static int rank => AppData.Instance.playerLevel;

    /// <summary>The level up to which he was rewarded: whoever left the game before this dialog came still gets his place.</summary>
    internal static int rewarded => rank > LastPlace ? rank : Math.Min(rank, AppData.Instance.airIds.Count - Places + 1);

    static float coins => MathF.Pow(3.3f, rank - 10) * 400000;

    public override void OnShow(object param)
    {
        haveDia = MathF.Ceiling(rank * 0.25f + 3);
        base.OnShow(param);
        LoadAirPort();
        OnRefresh();
        if (App.Instance.longScreen == 0) tip.transform.localPosition = new Vector3(0, 437, 0);
    }

    public void LoadAirPort()
    {
        if (rank > LastPlace) return;
        List<int> places = AppData.Instance.airIds;
        places.Add(-2);
        AirportManager board = AirportManager.Instance;
        Box box = board.GetAirport(places.Count - 1);
        box.gameObject.SetActive(true);
        box.SetId(-2);
        board.layoutBox.RefreshLayout();
    }

    public void OnRefresh()
    {
        parking.SetActive(rank <= LastPlace);
        diamonds.transform.parent.gameObject.SetActive(true);
        coin.transform.parent.gameObject.SetActive(rank > LastPlace);
        level.text = rank.ToString();
        coin.text = string.Format(RuduvOdururoEnter.Instance.coinText, SetNumGUI(coins));
        diamonds.text = "+" + SetNumGUI(haveDia);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "GetBtn":
                if (rank > LastPlace) MainLayer._instance.CoinCollect(coins);
                MainLayer._instance.DiamondsCollect(haveDia);
                break;
            case "AdGetBtn":
                Log.Info("视频获得...");
                AppData data = AppData.Instance;
                data.diamonds += MathF.Ceiling(haveDia * 5);
                TopDlg._instance.coinCount.text = SetNumGUI(data.coinCount);
                TopDlg._instance.diamondsCount.text = SetNumGUI(data.diamonds);
                break;
            case "HideBtn":
                break;
            default:
                return;
        }
        UIManager.Instance.HideDlg<UpgradeDlg>(false);
    }

    public string SetNumGUI(double num) => ShortNumber.WriteAny(num);
}
