/*
 * Hands out a row of daily prizes, steered by two values of GameDataMgr: SignCount, the cards
 * taken so far, and dateTime, the moment of the last claim. CheckSignIn compares that date with
 * today's: 0 opens the two claim buttons, anything else feeds the countdown. Btn_Get claims at
 * once, Btn_GetDouble by way of an advert that reports to GetDouble, and both end in Claim. Show
 * starts a task that refreshes the count and the countdown about once a second, while ReFreshItem
 * redraws the cards on opening, after a click and after the advert.
 */
using System.Collections;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Seven prizes, one a day. Days that were missed do no harm.</summary>
public class SignInPanel : BulbPanel
{
    /// <summary>Of the card that can be taken, and of the one that was taken today.</summary>
    public Texture curTexture, defaultTexture;

    readonly List<Image> Items = new();
    Label Txt_Time;
    RunningTask clock;
    /// <summary>
    /// Goes false with Btn_Return, so that clicks are dropped while the panel leaves; Show sets it
    /// again.
    /// </summary>
    bool isClickable = true;

    static DateTime now => Clock.utcNow.ToLocalTime();
    /// <summary>
    /// Days count from 1, and a day without a row is worth 0.
    /// </summary>
    static int PrizeOf(int day) => StaticPool.Get<SignStatic>().GetByKey(day)?.Count ?? 0;

    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Image>();
        FindComponent<Label>();
        Transform background = transform.Find("Background"), cards = background.Find("Content");
        for (int i = 0; i < cards.childCount; i++) Items.Add(cards.GetChild(i).GetComponent<Image>());
        // The last card lies outside Content and bears the next number: six children there lead to
        // "Img_Item7". Added last, it keeps index i equal to day i + 1.
        Items.Add(background.Find("Img_Item" + (cards.childCount + 1)).GetComponent<Image>());
        for (int i = 0; i < Items.Count; i++) Items[i].transform.Find("Txt_Count").GetComponent<Label>().text = "x" + PrizeOf(i + 1);
        Txt_Time = GetUIComponent<Image>("Img_Time").transform.Find("Txt_Time").GetComponent<Label>();
        RefreshI18n(ResourceLoad.CurLang);
        // Must be matched by the removal in OnDestroy, or a language change would still call a
        // destroyed panel.
        EventManager.Instance.AddListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshI18n);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        EventManager.Instance.RemoveListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshI18n);
    }

    public void RefreshI18n(LanguageType language)
    {
        int day = 0;
        foreach (Label text in GetUIComponents<Label>("Txt_Day")) text.text = I18nUtil.Get("Day") + ++day;
        GetUIComponent<Label>("Txt_Get").text = I18nUtil.Get("Get Reward");
        GetUIComponent<Label>("Txt_DGet").text = I18nUtil.Get("Reward");
        GetUIComponent<Label>("Txt_NextDay").text = I18nUtil.Get("NextDay");
    }

    /// <returns>0 while today's prize waits, otherwise the seconds until midnight.</returns>
    public static int CheckSignIn() => GameDataMgr.Instance.dateTime.Date != now.Date ? 0 : 86400 - (int)now.TimeOfDay.TotalSeconds;

    public override void Show(object info)
    {
        isClickable = true;
        GetUIComponent<Button>("Btn_GetDouble").interactable = true;
        SetShown("Img_Ad_Load", false);
        // Without this, opening the panel again would leave two refresh loops running.
        StopTask(clock);
        clock = StartTask(ReFreshBySec(1));
        GetComponent<Animator>().SetTrigger("Enter");
        ReFreshItem(CheckSignIn());
    }

    public override void Hide(object info)
    {
        if (UIManager.Instance.GetPanel<TopBarPanel>(UIDefine.TopBarPanel).Exists(out TopBarPanel bar)) bar.MyReset();
    }

    public IEnumerator ReFreshBySec(float sec)
    {
        while (true)
        {
            ReFresh();
            yield return Wait.Seconds(Math.Max(sec, Clock.fixedDeltaTime));
        }
    }

    public override void ReFresh()
    {
        // The seventh claim leaves the count at 7 until this runs, so ReFreshItem has to cope with
        // 0 to 7.
        if (GameDataMgr.Instance.SignCount == 7) GameDataMgr.Instance.SignCount = 0;
        ShowTime(CheckSignIn());
    }

    void ShowTime(int secs)
    {
        // At 22:30:00 CheckSignIn gives 86400 - 81000 = 5400, shown as 01:30:00. Its cast cuts
        // fractions, so the day's last second still gives 1, and 0 can stand for a waiting prize.
        if (secs != 0) Txt_Time.text = $"{secs / 3600:00}:{secs / 60 % 60:00}:{secs % 60:00}";
    }

    /// <param name="timeDiff">What <see cref="CheckSignIn"/> says.</param>
    public void ReFreshItem(int timeDiff)
    {
        // Both the number of cards taken and the index of the next one: with n = 2 the first two
        // are ticked, and Items[2] is the one to take.
        int n = GameDataMgr.Instance.SignCount;
        bool isOpen = timeDiff == 0;
        ShowTime(timeDiff);
        for (int i = 0; i < Items.Count; i++)
        {
            Items[i].transform.Find("Img_Mask").gameObject.SetActive(i < n);
            Items[i].transform.Find("Img_check").gameObject.SetActive(i < n);
            if (i != n && n <= 5) Glow(i, false);
        }
        SetShown("Btn_Get", isOpen);
        SetShown("Btn_GetDouble", isOpen);
        Txt_Time.transform.parent.gameObject.SetActive(!isOpen);
        // The seventh card keeps its own look.
        if (isOpen && n <= 5) Dress(n, curTexture, true);
        // After a claim the card just taken is n - 1: n = 3 means Items[2]. At n = 7 that would be
        // the seventh card, which is left alone.
        if (!isOpen && n is >= 1 and <= 6) Dress(n - 1, defaultTexture, false);
    }

    void Dress(int card, Texture look, bool isNext)
    {
        Vector2 size = Items[card].sprite.rect.size;
        // The piece cut from the new texture has the old sprite's size, so the texture must be at
        // least that large.
        Items[card].sprite = new Sprite(look, new Rect(0, 0, size.x, size.y), new Vector2(0.5f, 0.5f));
        Items[card].transform.localScale = Vector3.one;
        Items[card].GetComponent<Animator>().SetBool("Scale", isNext);
        Glow(card, isNext);
    }

    void Glow(int card, bool isOn)
    {
        // A card without "Bg" has no glow, and its animator is not told to rotate either.
        if (!Items[card].transform.Find("Bg").Exists(out Transform glow)) return;
        Items[card].GetComponent<Animator>().SetBool("Rotate", isOn);
        glow.gameObject.SetActive(isOn);
    }

    public override void OnButtonClick(string name)
    {
        if (!isClickable) return;
        if (name == "Btn_Return")
        {
            GetComponent<Animator>().SetTrigger("Exit");
            isClickable = false;
        }
        if (name == "Btn_Get") Claim(1);
        if (name == "Btn_GetDouble") PlayAdvert(name, GetDouble);
        GameMgr.I.PlaySound(false, "Click", 0);
        ReFreshItem(CheckSignIn());
    }

    void Claim(int times)
    {
        // Lets one claim a day through, whichever button it came from: an advert that ends after
        // Btn_Get was used that day adds nothing.
        if (CheckSignIn() != 0) return;
        GameDataMgr data = GameDataMgr.Instance;
        data.dateTime = now;
        data.SaveDateTime();
        // Raised before the bulbs are sent, because it then names the day just claimed: from 2 to
        // 3 means Items[2] and PrizeOf(3), doubled after an advert.
        data.SignCount++;
        if (UIManager.Instance.GetPanel<TopBarPanel>(UIDefine.TopBarPanel).Exists(out TopBarPanel bar))
            SendBulbs(Items[data.SignCount - 1].transform.GetChild(1).gameObject, bar.Txt_Bulb.transform, PrizeOf(data.SignCount) * times);
    }

    public void GetDouble(Error error)
    {
        if (error is null) Claim(2);
        ReFreshItem(CheckSignIn());
        EndAdvert(error);
        GetUIComponent<Button>("Btn_GetDouble").interactable = true;
    }
}
