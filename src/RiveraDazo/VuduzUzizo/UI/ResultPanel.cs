/*
 * Leads from the reward to the choice of what comes next. Show offers the plain and the multiplied
 * reward; Btn_Get pays at once, Btn_GetDouble after an advert through GetDouble, and both end in
 * Pay, which lets coins fly. FlyAniCallBack credits the money coin by coin and brings up the
 * buttons of PL_Ways. isPaid holds a showing to one payment, and Show and Hide reset it.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;
using vuskVuduzUzizo.Scripts.Vusk;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>After a solved level: its punch line, a reward, and then the ways on.</summary>
public class ResultPanel : AdvertPanel
{
    /// <summary>What the player is told to have.</summary>
    public double IQ = 100;

    /// <summary>Coins that fly for the plain reward, and for the multiplied one.</summary>
    public int getAniCount = 10, getAniDCount = 10;

    GameObject Light;
    Label Text_Main, Txt_IQ;
    /// <summary>
    /// AimMoney is what one coin is worth: Pay divides the reward by the coins as whole numbers, so
    /// 50 over 10 coins gives 5, and sets 0 for no coins instead of dividing by zero.
    /// </summary>
    int maxFlyCount, AimMoney, count, count2 = 1;
    float timer;
    bool isPaid;

    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Label>();
        FindComponent<Image>();
        (Text_Main, Txt_IQ, Light) = (GetUIComponent<Label>("Text_Main"), GetUIComponent<Label>("Txt_IQ"), transform.GetChild(0).gameObject);
    }

    public override void Show(object info)
    {
        GetUIComponent<Label>("Txt_Next").text = I18nUtil.Get("Next");
        GetUIComponent<Label>("Txt_Com").text = I18nUtil.Get("Comp");
        GetUIComponent<Label>("Txt_Single").text = "x " + Reward(false);
        GetUIComponent<Label>("Txt_Double").text = "x " + Reward(true);
        // Taken off first, so that a second Show without a Hide between does not leave the
        // listener on twice.
        EventManager.Instance.RemoveListener(EventDefine.TOPBAR_MOVE_END, ReFreshMoneyPos);
        EventManager.Instance.AddListener(EventDefine.TOPBAR_MOVE_END, ReFreshMoneyPos);
        // The coins need a place to fly to.
        UIManager.Instance.OpenSafeImmediately<TopBarPanel>(UIDefine.TopBarPanel, UILayer.top, null);
        // Once now, and again on TOPBAR_MOVE_END, for the bar may already rest or may still be
        // moving.
        ReFreshMoneyPos();
        GetComponent<Animator>().SetBool("Stay", false);
        Text_Main.text = GameDataMgr.Instance.LevelInfo.TAG;
        // The light is seen by the UI camera and the particles by their own, so its place goes
        // through screen coordinates to land on the same spot.
        Vector3 onScreen = Utilities.WorldToScreenPos(UIManager.Instance.UICamera, Light.transform.GetChild(0).position);
        ParticleMgr.Instance.Play(ParticleDefine.CaiDai, Utilities.ScreenToWorldPos(ParticleMgr.Instance.particleCamera, onScreen), null);
        GameMgr.I.PlaySound(false, "Endlihua", 0);
        isPaid = false;
        timer = 0;
        transform.Find("PL_ADS").gameObject.SetActive(true);
        transform.Find("PL_Normal").gameObject.SetActive(false);
        transform.Find("PL_Ways").gameObject.SetActive(false);
        GetUIComponent<Button>("Btn_GetDouble").interactable = true;
        SetShown("Btn_Get", false);
        SetShown("Img_Ad_Load", false);
    }

    public override void Hide(object info)
    {
        EventManager.Instance.RemoveListener(EventDefine.TOPBAR_MOVE_END, ReFreshMoneyPos);
        // What other screens let fly goes on.
        if (isPaid) GameMgr.I.RecoverFly();
        isPaid = false;
        ParticleMgr.Instance.Stop(ParticleDefine.CaiDai);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        EventManager.Instance.RemoveListener(EventDefine.TOPBAR_MOVE_END, ReFreshMoneyPos);
    }

    /// <summary>Called at the end of the entry.</summary>
    public void EnterCallBack()
    {
        GetComponent<Animator>().SetBool("Stay", true);
        CallLater(nameof(ShowBtnGet), 2);
    }

    // For animations that call them.
    public void ShakeAndSound() { }
    public void PlayAni() { }

    public void ShowBtnGet() => SetShown("Btn_Get", true);

    public override void Update()
    {
        base.Update();
        // The check precedes the addition, so the step that passes 1 is still drawn, and Clamp01
        // makes it exactly the full IQ. Halfway, at 0.5, an IQ of 100 shows as 50.
        if (timer > 1) return;
        timer += Clock.deltaTime;
        Txt_IQ.text = "IQ:" + (float)Math.Round(IQ * Maths.Clamp01(timer), 2);
    }

    public override void OnButtonClick(string name)
    {
        GameMgr.I.PlaySound(false, "Click", 0);
        switch (name)
        {
            case "Btn_Get": Pay(getAniCount, 1200, false); break;
            case "Btn_GetDouble": PlayAdvert(name, GetDouble); break;
            case "Btn_Next":
                // Next and Home call ContinueNext; Replay leaves it out and opens the current
                // LevelIndex again.
                LevelMgr.Instance.ContinueNext();
                NextLevel();
                break;
            case "Btn_Replay":
                UIManager.Instance.Hide(UIDefine.ResultPanel);
                LevelMgr.Instance.Open(GameDataMgr.Instance.LevelIndex);
                UIManager.Instance.Show(UIDefine.GamePanel);
                break;
            case "Btn_Home":
                LevelMgr.Instance.ContinueNext();
                UIManager.Instance.Hide(UIDefine.ResultPanel);
                UIManager.Instance.OpenImmediately<MainPanel>(UIDefine.MainPanel, UILayer.mid, null);
                break;
            case "Btn_ReturnToHome" or "Btn_Com": ReturnToHome(); break;
        }
    }

    /// <summary>Back to the client.</summary>
    public void ReturnToHome()
    {
        UIManager.Instance.Hide(UIDefine.ResultPanel);
        VuduzUzizoEnter.Instance.Finish();
    }

    public void NextLevel()
    {
        UIManager.Instance.Hide(UIDefine.ResultPanel);
        EventManager.Instance.TriggerEvent(EventDefine.START_NEXT_LEVEL);
    }

    public void GetDouble(Error error)
    {
        // After an error nothing is paid and the row of rewards stays, so the button is freed
        // below for another try.
        if (error is null) Pay(getAniDCount, 2000, true);
        EndAdvert(error);
        GetUIComponent<Button>("Btn_GetDouble").interactable = true;
    }

    /// <summary>One reward a level. It is what counts the level as passed.</summary>
    void Pay(int coins, float speed, bool isMultiplied)
    {
        // Both reward buttons lead here, so a second call, such as an advert's reward after the
        // plain one, must not pay again.
        if (isPaid) return;
        isPaid = true;
        GameDataMgr data = GameDataMgr.Instance;
        AnalysisCenter.Instance.OnLevelGetReward(data.LevelIndex, isMultiplied);
        (maxFlyCount, AimMoney, count) = (coins, coins == 0 ? 0 : Reward(isMultiplied) / coins, 0);
        Transform get = GetUIComponent<Button>("Btn_Get").transform;
        // The coins start at the icon of Btn_Get and end at Target01, which ReFreshMoneyPos has
        // set; FlyAniCallBack credits them, so Money is untouched here.
        GameMgr.I.PlayFlyAni(get.Find("Img_Icon").gameObject, transform.Find("Target01").localPosition, coins, speed, FlyAniCallBack, get, transform);
        // The ways on come when the coins arrive: two rows of buttons would be one too many.
        transform.Find("PL_ADS").gameObject.SetActive(false);
        // Kept: also for a level that was passed before.
        data.PassedIndex++;
    }

    /// <summary>In coins.</summary>
    static int Reward(bool isMultiplied)
    {
        // Key 5 holds the base and key 2 the factor in ten-thousandths: 50 with 20000 gives 100.
        // Multiplying first keeps fractions, as 15000 gives 75. Without key 5 the reward is 0;
        // without key 2 it is not multiplied.
        var values = StaticPool.Get<GlobalConfigStatic>();
        int reward = values.GetByKey(5)?.Param1 ?? 0;
        return isMultiplied ? reward * (values.GetByKey(2)?.Param1 ?? 10000) / 10000 : reward;
    }

    public void FlyAniCallBack(int index)
    {
        // A coin may land when the panel is destroyed or hidden; it then changes nothing.
        if (this == null || !gameObject.activeInHierarchy) return;
        GameDataMgr.Instance.Money += AimMoney;
        UIManager.Instance.ReFresh(UIDefine.TopBarPanel);
        EventManager.Instance.TriggerEvent(EventDefine.MONEY_GET);
        transform.Find("PL_Ways").gameObject.SetActive(true);
        if (maxFlyCount == count + 1) (count, count2) = (0, 1);
        count++;
    }

    /// <summary>The coins fly to the one in the top bar, wherever that has come to rest.</summary>
    public void ReFreshMoneyPos()
    {
        // Set as a world position because the bar and Target01 have different parents; Pay reads
        // it back as a local one.
        if (UIManager.Instance.GetPanel<TopBarPanel>(UIDefine.TopBarPanel).Exists(out TopBarPanel bar)) transform.Find("Target01").position = bar.Img_Money.transform.position;
    }
}
