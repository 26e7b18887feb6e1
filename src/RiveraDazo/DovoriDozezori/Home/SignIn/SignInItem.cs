/*
 * Draws one day of the sign-in dialog and gives its present. Init must run first: it works out
 * type and num from the table or the later rounds' rule, and Reward relies on both. Money is added
 * at once and the dialog closes a second later; anything else closes the dialog first and is
 * unlocked from its callback.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>A day, and what it gives.</summary>
public class SignInItem : Component
{
    /// <summary>
    /// These numbers are also the places in objTypeList, so the order of both must agree with the
    /// types in the table.
    /// </summary>
    public const int Money = 0, Hero = 1, Trail = 2, Weapon = 3;

    public int id;

    /// <summary>The second one marks today.</summary>
    public List<GameObject> bgList = new();
    public Image moneyIcon, heroIcon, tailIcon;

    /// <summary>Two of money, two of heroes.</summary>
    public List<Sprite> iconSpriteLsit = new(), tailSprite = new();
    public Label dayText, moneyNum;

    /// <summary>By what it gives.</summary>
    public List<GameObject> objTypeList = new();

    /// <summary>It was taken.</summary>
    public GameObject okObj;
    /// <summary>
    /// Worked out by Init, and not always what the table says. Reward doubles num in place, until
    /// the next Init.
    /// </summary>
    public int type, num;
    public Vector3 ve1 = Vector3.one;
    public ParticleSystem starsObj;

    static AppData data => AppData.instance;
    static MainLayer main => MainLayer.instance;

    public void Init(int id, SignInConfig table)
    {
        this.id = id;
        SignInInfo row = table.GetInfo(id);
        (type, num) = (row.type, row.num);
        // After the first round there is only money, more each day.
        if (data.maxBool) (type, num) = (Money, (id + data.yesDayAll) * 100);
        else if (type == Trail) tailIcon.sprite = tailSprite[num];
        ShowObjType(type);
        dayText.text = data.languageType == LanguageType.English ? row.dayEnglish : row.dayChinese;
        if (type == Hero) ShowHero();
        moneyNum.text = "+" + num;
        moneyIcon.SetNativeSize();
        bool isToday = id == data.yesDay, isTaken = data.dayHaveOk[id];
        bgList[1].SetActive(isToday);
        okObj.SetActive(isTaken);
        starsObj.gameObject.SetActive(isToday && !isTaken);
        if (isToday && !isTaken) starsObj.Play();
    }

    /// <summary>
    /// The pictures hang on the day as well as the type: day 2 takes sprite 2, day 4 takes sprite
    /// 3.
    /// </summary>
    void ShowHero()
    {
        if (id is 0 or 3 or 5) moneyIcon.sprite = iconSpriteLsit[id == 5 ? 1 : 0];
        if (id is not (2 or 4)) return;
        heroIcon.sprite = iconSpriteLsit[id == 2 ? 2 : 3];
        heroIcon.transform.localScale = ve1;
        heroIcon.SetNativeSize();
    }

    /// <summary>
    /// A type beyond the list hides them all.
    /// </summary>
    public void ShowObjType(int type)
    {
        for (int i = 0; i < objTypeList.Count; i++) objTypeList[i].SetActive(i == type);
    }

    /// <param name="doubled">Money, for a film.</param>
    public void Reward(bool doubled)
    {
        starsObj.gameObject.SetActive(false);
        if (type == Money)
        {
            if (doubled) num *= 2;
            data.moneyNum += num;
            // The delay leaves the dialog in view for a second after the money is added.
            StartTask(OutHide());
            return;
        }
        SignInDlg.instance.Hide(() =>
        {
            // Day 2 unlocks hero 1 and day 4 hero 2; a hero on any other day unlocks nothing here.
            if (type == Hero && id is 2 or 4) main.heroEffectInfo.heroItemList[id / 2].Unlock();
            else if (type == Trail)
            {
                // The list of trails is brought up before its item is unlocked; for weapons below
                // it is list 1.
                main.ShowHeroEffectList(2);
                main.heroEffectInfo.effectItemList[num].Unlock();
            }
            else if (type == Weapon && id == 4)
            {
                main.ShowHeroEffectList(1);
                main.heroEffectInfo.weaponItemList[1].Unlock();
            }
        });
    }

    public IEnumerator OutHide()
    {
        yield return Wait.Seconds(1);
        SignInDlg.instance.Hide(null);
    }
}
