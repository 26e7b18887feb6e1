/*
 * Uses up boost items and keeps in currentEffect what the crossbow's new arrows carry. Each of the
 * Active methods hands Activate its effect, its words and its countdown. Activate stops whatever
 * ran before, takes one item and starts the countdown, and Count sets the effect back to normal at
 * the end, so one boost runs at a time. The panel is opened and closed apart from this, by a task
 * of its own that hides it after a while.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>The panel of boosts: for a while all arrows carry lightning, poison or frost.</summary>
public class BoostItemUI : LevelPart<BoostItemUI>
{
    /// <summary>LA: lightning arrows. PA: poisoned ones. FA: freezing ones. Times are seconds.</summary>
    public Label LA_remainTxt, PA_remainTxt, FA_remainTxt;
    public Button LA_Button, PA_Button, FA_Button;
    public int LA_Time = 25, PA_Time = 30, FA_Time = 30;
    /// <summary>
    /// Seconds left, written by Count. A boost that is cut short leaves its value where it stood,
    /// so currentEffect is what tells which one runs.
    /// </summary>
    [NotStored] public float LA_TimeCounter, PA_TimeCounter, FA_TimeCounter;

    public Animator boostItemAnim, boostButtonAnim;

    /// <summary>Seconds until the panel closes by itself.</summary>
    public float boostItemautoHide = 3;
    public Label timeRemainTxt;

    /// <summary>Shown while a boost runs.</summary>
    public GameObject activeIcons;

    /// <summary>What new arrows carry.</summary>
    [NotStored] public WEAPON_EFFECT currentEffect;

    RunningTask BoostItemHideCoDo;

    public override void Start() => ShowStock();

    /// <summary>Also after something was added to it.</summary>
    public void ShowStock()
    {
        LA_remainTxt.text = "x" + GlobalValue.ItemLightning;
        PA_remainTxt.text = "x" + GlobalValue.ItemPoison;
        FA_remainTxt.text = "x" + GlobalValue.ItemFreeze;
    }

    public override void Update()
    {
        // A button is off while its own boost runs or when none is in stock; another kind can
        // still be chosen and takes over. The stock is tested here, and Activate relies on that.
        LA_Button.interactable = currentEffect != WEAPON_EFFECT.LIGHTING && GlobalValue.ItemLightning > 0;
        PA_Button.interactable = currentEffect != WEAPON_EFFECT.POISON && GlobalValue.ItemPoison > 0;
        FA_Button.interactable = currentEffect != WEAPON_EFFECT.FREEZE && GlobalValue.ItemFreeze > 0;
        activeIcons.SetActive(currentEffect != WEAPON_EFFECT.NORMAL);
    }

    public void ActiveLightningArrow() => Activate(WEAPON_EFFECT.LIGHTING, PimzoDTZEnter.Instance.lightningText, LightningArrowTimerCo());
    public void ActivePoisonArrow() => Activate(WEAPON_EFFECT.POISON, PimzoDTZEnter.Instance.poisonText, PoisonArrowTimerCo());
    public void ActiveFrezzeArrow() => Activate(WEAPON_EFFECT.FREEZE, PimzoDTZEnter.Instance.freezeText, FrezzeArrowTimerCo());

    /// <summary>Ends another boost, whose rest is lost.</summary>
    void Activate(WEAPON_EFFECT effect, string what, IEnumerator countdown)
    {
        // Returns before an item is taken, because time left over is not added to a second boost
        // of the same kind.
        if (currentEffect == effect) return;
        // Without this the older countdown would set currentEffect to normal in the middle of the
        // new boost. The task that hides the panel stops with it, and is started again below.
        StopTasks();
        SoundManager.PlaySfx(SoundManager.Instance.BTsoundUseBoost);
        Say(what);
        currentEffect = effect;
        GlobalValue.AddItem(effect, -1);
        ShowStock();
        RunTimerAutoHideBoostPanel();
        // Count is an iterator: the countdown was made before the check above, but none of it runs
        // until it is started here. A call that is turned away therefore changes no counter.
        StartTask(countdown);
    }

    /// <summary>Above the crossbow.</summary>
    static void Say(string what) => FloatingTextManager.Instance.Say(what, (Vector2)CrossbowController.Instance.transform.position + new Vector2(0, 2.5f), 24);

    IEnumerator LightningArrowTimerCo() => Count(LA_Time, left => LA_TimeCounter = left);
    IEnumerator PoisonArrowTimerCo() => Count(PA_Time, left => PA_TimeCounter = left);
    IEnumerator FrezzeArrowTimerCo() => Count(FA_Time, left => FA_TimeCounter = left);

    IEnumerator Count(float left, Action<float> count)
    {
        // count is called before the first frame and after each one, so the counter gets the full
        // time first. The last value may lie just below zero: 0.01 left, less a frame of 0.02,
        // gives -0.01.
        for (count(left); left > 0; count(left))
        {
            left -= Clock.deltaTime;
            // Cut off, not rounded: 24.9 shows 24, and during the last second it shows 0.
            timeRemainTxt.text = ((int)left).ToString();
            yield return null;
        }
        // Only a countdown that ran to its end comes here; after StopTasks it is Activate that
        // sets the effect.
        currentEffect = WEAPON_EFFECT.NORMAL;
    }

    public void BoostItem()
    {
        // The animator's own flag is the only record of whether the panel is open.
        if (boostItemAnim.GetBool("show"))
        {
            HideBoostPanel();
            return;
        }
        SoundManager.PlaySfx(SoundManager.Instance.BTsoundOpen);
        ShowPanel(true);
        RunTimerAutoHideBoostPanel();
    }

    public void HideBoostPanel()
    {
        SoundManager.PlaySfx(SoundManager.Instance.BTsoundHide);
        ShowPanel(false);
    }

    void ShowPanel(bool isShown)
    {
        boostItemAnim.SetBool("show", isShown);
        boostButtonAnim.SetBool("on", isShown);
    }

    public void RunTimerAutoHideBoostPanel()
    {
        // The wait begins anew: with 3 seconds, a panel opened at second 0 in which a boost is
        // used at second 2 closes at second 5.
        StopTask(BoostItemHideCoDo);
        BoostItemHideCoDo = StartTask(BoostItemHideCo(boostItemautoHide));
    }

    IEnumerator BoostItemHideCo(float delay)
    {
        yield return Wait.Seconds(delay);
        HideBoostPanel();
    }
}
