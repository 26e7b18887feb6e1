using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>The screen between two roads: the board, and the way to everything else.</summary>
public partial class MainLayer : BaseLayer
{
    public static MainLayer _instance;

    public ClipPlayer anima;

    /// <summary>A model for each skin.</summary>
    public List<Animator> animators = new();

    /// <summary>Lit when there is something to fetch: for a task, in the rooms.</summary>
    public GameObject maskTip, sceneTip;
    public GameObject DaliyBtn, _dressModel, _buildModel;

    /// <summary>The gun that this road is meant for.</summary>
    public int _lv = 1;
    public GuideBuyTankBtn guideBuyTankBtn;

    /// <summary>The next gift of a shower holds <see cref="maxID"/>.</summary>
    public bool maxAd;
    public int maxID = 1;
    public Label nowLv;

    static BulletNumInfo road => ConfigManager.Instance.pointBulletConfig.infos[AppData.Instance.CurrentPoint - 1];

    public override void Awake() => _instance = this;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        DaliyBtn.SetActive(false);
        GameInfo._instance.lighting_day.SetActive(true);
        GameInfo._instance.lighting_night.SetActive(false);
        SoundManager.Instance.PauseFoot();
        SoundManager.Instance.Play(SoundId.SoundMain, true);
        if (RestoreAll.instance != null) RestoreAll.instance.RestoreAllObj();
        nowLv.text = string.Format(RuduvOdururoEnter.Instance.roundText, AppData.Instance.CurrentPoint);
        CheckLv();
    }

    public void CheckLv() => _lv = road.gunLv;

    /// <summary>A task is done whose reward still waits.</summary>
    public void CheckMask()
    {
        AppData data = AppData.Instance;
        maskTip.SetActive(data.maskIndex.Exists(data.IsTaskReady));
    }

    public void StartBtn()
    {
        SoundManager.Instance.Play(road.isBoss == 1 ? SoundId.BossStart : SoundId.StartBtn);
        StartTask(Leave());
    }

    IEnumerator Leave()
    {
        yield return null;
        DynamicData.Instance.isAirportManager = false;
        anima.Play("MainBackAnima");
        UIManager screens = UIManager.Instance;
        yield return screens.AnimListener(anima, "MainBackAnima", () =>
        {
            screens.HideLayer<MainLayer>(false);
            screens.ShowLayer<RunLayer>(null);
        });
    }

    /// <summary>Marks the gun that the hero carries: the first of its kind.</summary>
    public void FreshTake()
    {
        // Gifts have no mark.
        List<DragOnPic> items = (AirportManager.Instance.CanMergePlane() ?? []).ConvertAll(b => b.airPort.GetComponentInChildren<DragOnPic>()).FindAll(i => i.Take != null);
        foreach (DragOnPic item in items) item.Take.SetActive(false);
        DragOnPic taken = items.Find(i => i.id == AppData.Instance.curTank);
        if (taken != null) taken.Take.SetActive(true);
    }

    // Others tell of changes by these; nothing here has to be drawn anew.
    public void OnRefresh() { }
    public void ShowCurExp() { }
    public void RefreshNum() { }
    public void GetTankCoin(double coin) { }
    public void HideAirportManager() { }
    public void HideQirdrop() { }
    public void StartGame() { }
    public void ShowHide(bool isShow) { }
    public void OnBtnListener(object button) { }

    public void OnSliderChange(float value) => SoundManager.Instance.volume = value;
    public void OnToggleChange(bool isSelect) => Log.Info("isSelect.." + isSelect);
}
