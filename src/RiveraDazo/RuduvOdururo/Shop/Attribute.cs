/*
 * Presents the gun of AppData's curTank and pays diamonds when the panel is closed. Info fills in
 * the texts and plays the entry clip, whose callback lets Update grow the bars. CloseClick pays
 * the plain sum and DoubleBtnClick twice that after a film, both through AddDiam, which locks the
 * buttons and starts Leave. The exit clip then leads to End, which selects the gun, closes
 * MergeDlg and hides the panel. Info has to come first, since it sets the sum and frees the
 * buttons.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>What a new gun can do, and the diamonds that come with it. Closing it ends the celebration.</summary>
public class Attribute : MonoSingleton<Attribute>
{
    /// <summary>Frames until it can be closed.</summary>
    const int Delay = 120;

    /// <summary>Values that fill a bar: its grade, bullets side by side, bullets in a row.</summary>
    const float FullCapacity = 30, FullRange = 10, FullShots = 30;

    /// <summary>Where the panel starts: in its place, or beside the screen.</summary>
    static readonly Vector3 v1 = new(0, -221, 0), v2 = new(900, -221, 0);

    public GameObject background, infoObj;
    public TankConfig date;
    public Image gunImg;
    public Label gunName, diamNum, diamNumText, rongliangNum, fanweiNum, lianfaNum;
    public Image rongliangFill, fanweiNumFill, lianfaNumFill;
    float _rongliangNumFillNum, _fanweiFillNum, _lianfaNumFillNum;
    public SelectedTankeInfo selectedTankeInfo = new();
    public ClipPlayer anim;
    public Transform obj;

    /// <summary>Hints for the first time.</summary>
    public GameObject teachBG1, teachBG2;
    public Button closeBtn, doubleBtn;

    /// <summary>Counts frames until the button comes.</summary>
    public bool go;
    int time1;
    public GameObject tip;

    /// <summary>The diamonds to come.</summary>
    int diamNum2;

    public float allHurt, allTime = 2, allBullet = 4;
    float nowHurt, nowTime, nowBullet;

    /// <summary>Diamonds spring from there.</summary>
    public Transform startPosition;

    /// <summary>The bars grow.</summary>
    bool addBool;
    public int _num;

    /// <summary>
    /// Looked up anew at each use, so the bars follow curTank if it changes while the panel is
    /// open.
    /// </summary>
    static TankInfo gun => ConfigManager.Instance.tankConfig.GetTankInfo(AppData.Instance.curTank);

    public override void OnEnable()
    {
        allHurt = 1;
        infoObj.SetActive(false);
        background.SetActive(false);
    }

    /// <param name="id">Not used: it shows the gun that the hero carries.</param>
    /// <param name="animBol">It comes in from the side.</param>
    public void Info(int id, bool animBol)
    {
        // The bars start empty, or they would grow from the values of the gun shown before.
        Fill(0, 0, 0);
        rongliangNum.text = fanweiNum.text = lianfaNum.text = "";
        addBool = false;
        int level = AppData.Instance.curTank;
        gunImg.sprite = GunItem.Picture(level);
        gunName.text = gun.name + " LV." + level;
        // Level 10 gives 10 to the power of 1.2, about 15.8, cut to 15 diamonds.
        diamNum2 = (int)MathF.Pow(level, 1.2f);
        diamNumText.text = diamNum2.ToString();
        (time1, go) = (0, true);
        closeBtn.gameObject.SetActive(false);
        closeBtn.interactable = doubleBtn.interactable = true;
        obj.localPosition = animBol ? v2 : v1;
        teachBG1.SetActive(!AppData.Instance.attributeTeach);
        background.SetActive(true);
        infoObj.SetActive(true);
        (nowHurt, nowTime, nowBullet) = (gun.rongliang, Math.Max(gun.fanwei, 1), Math.Min(gun.danshu, 4));
        // The numbers use limited values, range at least 1 and shots at most 4, whereas the bars
        // in Update use the gun's own.
        rongliangNum.text = ((int)nowHurt).ToString();
        fanweiNum.text = nowTime.ToString();
        lianfaNum.text = ((int)nowBullet).ToString();
        Play("AttributeIn", () => addBool = true);
    }

    void Play(string clip, Action then)
    {
        anim.Play(clip);
        StartTask(UIManager.Instance.AnimListener(anim, clip, then));
    }

    void Fill(float capacity, float range, float shots)
    {
        (_rongliangNumFillNum, _fanweiFillNum, _lianfaNumFillNum) = (capacity, range, shots);
        (rongliangFill.fillAmount, fanweiNumFill.fillAmount, lianfaNumFill.fillAmount) = (capacity, range, shots);
    }

    public override void Update()
    {
        // Counts frames, not seconds: 120 frames last two seconds at 60 frames a second.
        if (go && ++time1 >= Delay)
        {
            (go, time1) = (false, 0);
            closeBtn.gameObject.SetActive(true);
        }
        if (!addBool) return;
        // Each frame covers this share of the distance that is left, so the bars start fast and
        // slow down. A capacity of 15 heads for 15 / 30 = 0.5.
        float share = 2 * Clock.deltaTime;
        Fill(Maths.Lerp(_rongliangNumFillNum, gun.rongliang / FullCapacity, share), Maths.Lerp(_fanweiFillNum, gun.fanwei / FullRange, share), Maths.Lerp(_lianfaNumFillNum, gun.danshu / FullShots, share));
    }

    public void CloseClick() => AddDiam(diamNum2);

    public void DoubleBtnClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "------", isSeen =>
    {
        // Without the film the panel leaves at once, and AddDiam is not called.
        if (isSeen) AddDiam(2 * diamNum2);
        else Play("AttributeOut", End);
    });

    public void AddDiam(int num)
    {
        // End closes MergeDlg through its instance, so without one the exit must not begin.
        if (MergeDlg._instance == null) return;
        // Locks both buttons, so that one showing pays only once; Info unlocks them.
        closeBtn.interactable = doubleBtn.interactable = false;
        UIAnimPool._instance.Create(0, startPosition.position, TopDlg._instance.diamondsImg, 10, num, MainLayer._instance.RefreshNum, null, true);
        StartTask(Leave());
    }

    IEnumerator Leave()
    {
        // Gives the flying diamonds two seconds before the panel goes out.
        yield return Wait.Seconds(2);
        Play("AttributeOut", End);
    }

    void End()
    {
        ShowPlayer.Instance.SelectTank(AppData.Instance.curTank);
        // From now on Info leaves the first hint, teachBG1, switched off.
        AppData.Instance.attributeTeach = true;
        MergeDlg._instance.Close();
        Hide();
    }

    public void Hide()
    {
        background.SetActive(false);
        infoObj.SetActive(false);
        addBool = false;
    }

    public void AttributeRefresh(int id, SelectedTankeInfo info) { }
}
