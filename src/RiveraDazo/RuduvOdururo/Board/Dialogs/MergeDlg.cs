/*
 * Plays the scene in which two equal guns run together and the next one appears, and makes that
 * one the hero's gun. OnShow resets the stage and starts IShowNewPlane, which runs through timed
 * steps and calls Announce halfway. The buttons lead to OnHide, which brings the main screen up to
 * date and may start the next lesson.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Two guns have become one that nobody has seen before. Shown with the level of the two.</summary>
public class MergeDlg : BaseDlg
{
    public static MergeDlg _instance;

    public Image plane1, plane2;
    public GameObject planeMsg, hide, hideBg;
    public ParticleSystem particle1, particle2;
    public Label namePlane;
    public Slider speed, profit;
    public Label fireUp;
    public GameObject rawImage, dizuo;
    public string str = "";
    public int numId;

    public override void Awake() => _instance = this;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        // The last showing left both pictures in the middle and switched off, so they are put back
        // at the sides.
        plane1.transform.localPosition = new Vector3(-260, 0, 0);
        plane2.transform.localPosition = new Vector3(260, 0, 0);
        plane1.gameObject.SetActive(true);
        plane2.gameObject.SetActive(true);
        foreach (GameObject later in new[] { planeMsg, hide, hideBg, rawImage, dizuo }) later.SetActive(false);
        // param must be a boxed int, the level of the two old guns; the new one is a level higher.
        ShowNewPlane((int)param);
        // Both bars wait off to the right, until IShowNewPlane slides them to 0.
        speed.transform.parent.localPosition = new Vector3(800, -139, 0);
        profit.transform.parent.localPosition = new Vector3(800, -217, 0);
        hide.GetComponentInChildren<Label>(true).color = Color.gray;
    }

    public void ShowNewPlane(int n)
    {
        plane1.sprite = plane2.sprite = GunItem.Picture(n);
        StartTask(IShowNewPlane(n));
    }

    public IEnumerator IShowNewPlane(int n)
    {
        yield return null;
        SoundManager.Instance.Play(SoundId.UnLockTank);
        particle1.Play();
        yield return Wait.Seconds(0.5f);
        foreach (Image plane in new[] { plane1, plane2 }) plane.transform.TweenLocalPositionAxis(0, 0, 0.4f).OnEnd(() => plane.gameObject.SetActive(false));
        // As long as the pictures take to meet; a change to the tween's 0.4 must be made here too.
        yield return Wait.Seconds(0.4f);
        yield return Wait.Seconds(0.2f);
        particle2.gameObject.SetActive(true);
        particle2.Play();
        yield return null;
        // Comes about 1.1 seconds after the start (0.5 + 0.4 + 0.2), under the second burst of
        // particles. Two guns of level 4 announce level 5.
        Announce(n + 1);
        yield return Wait.Seconds(1.2f);
        planeMsg.SetActive(true);
        speed.transform.parent.TweenLocalPositionAxis(0, 0, 0.15f);
        profit.transform.parent.TweenLocalPositionAxis(0, 0, 0.25f);
        hide.SetActive(false);
        hideBg.SetActive(true);
        hide.GetComponentInChildren<Label>(true).TweenColor(Color.white, 1);
        particle2.gameObject.SetActive(false);
        Attribute panel = Attribute.Instance;
        panel.anim.Play("AttributeIn");
        panel.Info(n + 1, true);
        panel.AttributeRefresh(n + 1, panel.selectedTankeInfo);
    }

    /// <summary>The hero takes the new gun.</summary>
    void Announce(int level)
    {
        AppData data = AppData.Instance;
        data.curTank = level;
        MainLayer._instance.CheckLv();
        // The row's id also fills the bars: 10 gives 0.2 for speed and about 0.33 for profit.
        TankInfo row = ConfigManager.Instance.tankConfig.GetTankInfo(level);
        namePlane.text = row.name;
        // Half a point for each level above the first: a highest level of 5 gives 2.
        fireUp.text = string.Format(RuduvOdururoEnter.Instance.powerText, (data.curMaxTankLevel - 1) * 0.5f);
        (speed.value, profit.value) = (row.id / 50f, row.id / 30f);
        ShowGuns();
        rawImage.SetActive(true);
    }

    static void ShowGuns()
    {
        ShowPlayer.Instance.SelectTank(AppData.Instance.curTank);
        ShowGun.Instance.SelectTank(AppData.Instance.curTank);
    }

    public void OnBtnLisitener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        string name = ((GameObject)button).name;
        if (name is not ("HideBtn" or "DoubleBtn")) return;
        ShowGuns();
        // "HideBtn" also puts away the Attribute panel that the scene opened; "DoubleBtn" leaves
        // it.
        if (name == "HideBtn") Close();
        else OnHide();
    }

    public void Close()
    {
        Attribute.Instance.Hide();
        OnHide();
    }

    public override void OnHide()
    {
        base.OnHide();
        PlayerRank.Rise();
        MainLayer._instance.OnRefresh();
        MainLayer._instance.ShowCurExp();
        AirportManager.Instance.ShowEffectNewPlane();
        // Sent at each closing until that lesson is done.
        if (!BaseGuide.IsDone(GuideId.StartBtn)) EventManager.Instance.TriggerEvent(EventKey.GuideStartBtn);
    }

    /// <summary>
    /// A scene cut short must not go on changing the gun and the panels.
    /// </summary>
    public override void OnDisable() => StopTasks();
}
