using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>After a purchase: the best gun in place of the bought one, for a film. Shown with a dictionary: "id", "upgrade" and "callback".</summary>
public class AdvancedDlg : BaseDlg
{
    public static AdvancedDlg _instance;

    /// <summary>The offered gun and the bought one.</summary>
    public Image nextTank, curTank;
    public Label nextName, curName;

    /// <summary>Comes late.</summary>
    public GameObject hideBtn;
    public Label nextLV, curLV;
    public int planeId = 1, tempId = 1;
    public Action<bool> callback;

    /// <summary>Closing it tells the caller nothing.</summary>
    public bool shibai;

    /// <summary>Frames since it was shown, counted while <see cref="go"/> is set.</summary>
    public int time;
    public bool go;

    public override void Awake() => _instance = this;

    public override void OnShow(object param)
    {
        shibai = false;
        base.OnShow(param);
        (time, go) = (0, true);
        var offer = (IDictionary)param;
        planeId = (int)offer["id"];
        tempId = planeId + (int)offer["upgrade"];
        callback = offer["callback"] as Action<bool>;
        hideBtn.SetActive(false);
        Info(planeId);
        nextTank.sprite = GunItem.Picture(tempId);
        nextName.text = NameOf(tempId);
        curLV.text = "Lv" + planeId;
        nextLV.text = "Lv" + tempId;
    }

    public void Info(int level)
    {
        curTank.sprite = GunItem.Picture(level);
        curName.text = NameOf(planeId);
    }

    static string NameOf(int level) => ConfigManager.Instance.tankConfig.GetTankInfo(level).name;

    public override void Update()
    {
        if (!go || ++time < Net.HTTP.Instance.delayed * 60) return;
        (time, go) = (0, false);
        hideBtn.SetActive(true);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "HideBtn":
                Answer(false, isTold: !shibai);
                break;
            case "AdReceiveBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "-----", isSeen => Answer(isSeen, isTold: true));
                break;
        }
    }

    void Answer(bool isWanted, bool isTold)
    {
        if (isTold) callback?.Invoke(isWanted);
        UIManager.Instance.HideDlg<AdvancedDlg>(false);
    }
}
