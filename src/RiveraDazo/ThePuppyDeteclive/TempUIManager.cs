/*
 * Turns the game's events into changes on the screen. Awake collects the props' pictures, puts
 * banner, hearts and overlays into their first state, wires the buttons, and then starts to
 * listen. A handler sets its part of the screen at once, or starts a coroutine that times an
 * effect by the waits in GamePlayParams. Taps on props go the other way, as events. A correct find
 * takes one of the heads that SetHeadTotal made, and GoldFloat's callback reveals it.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>The screen over the field: hearts, found heads, the time bar, the banner, and the three props.</summary>
public class TempUIManager : Component, IUseGameProcessEvents
{
    static readonly Color used = new(0.3f, 0.3f, 0.3f, 1);

    public GameObject GoPropFreeze, GoPropErase, GoPropResetTimer;

    /// <summary>The banner of a new dog, with a text.</summary>
    public Rectangle NewDogReminder;

    /// <summary>One place a heart; the first child of each is the mark of a lost one.</summary>
    public Rectangle HeartsParent;
    public GameObject PFHeart;

    public Rectangle DogHeadParent, DogHeadBackParent;
    public GameObject PFDogHead, PFDogHeadBack;
    /// <summary>
    /// An ordinary level picks from it by round and leaves it whole; a wide field takes out the
    /// first head at each find.
    /// </summary>
    public List<Rectangle> DogHeadList = new();

    public Slider CounterSlider;
    public GameObject CounterSliderGlow, CounterSliderFreeze;

    /// <summary>The sign on a bar that never runs out.</summary>
    public GameObject Endless;

    readonly List<Rectangle> _dogHeadBackList = new();
    Image[] _imgsPropFreeze, _imgsPropErase, _imgsPropResetTimer;
    Color _counterSliderGlowColorStart, _counterSliderGlowColorEnd, _counterSliderFreezeColorStart, _counterSliderFreezeColorEnd;

    /// <summary>Dogs found so far.</summary>
    int recordIndex;

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    /// <summary>
    /// The true takes in inactive children, so that what is hidden at that moment gets the layer
    /// too.
    /// </summary>
    public int UIGOLayer { set => Array.ForEach(GetComponentsInChildren<Rectangle>(true), one => one.gameObject.layer = value); }
    int DogHeadNum => DogHeadParent.childCount;
    int _heartTotalNum => HeartsParent.childCount;

    public override void Awake()
    {
        // The three arrays are kept because they serve twice: a used prop is darkened through
        // them, and a wide field fades two of them.
        _imgsPropFreeze = GoPropFreeze.GetComponentsInChildren<Image>(true);
        _imgsPropErase = GoPropErase.GetComponentsInChildren<Image>(true);
        _imgsPropResetTimer = GoPropResetTimer.GetComponentsInChildren<Image>(true);
        // Comes before any listening, because Shine and Frost read the colours that it stores.
        PrepareScreen();
        // This class hears the freeze event as well, and starts Frost with it; the other two are
        // only sent.
        OnClick<FreezeDogWithEffectEvent>(GoPropFreeze, _imgsPropFreeze);
        OnClick<FuncEraseEvent>(GoPropErase, _imgsPropErase);
        OnClick<FuncResetTimerEvent>(GoPropResetTimer, _imgsPropResetTimer);
        RegisterAllEvents();
        UIGOLayer = GamePlayParams.UILayerIndex;
    }

    void PrepareScreen()
    {
        NewDogReminder.localScale = Vector3.zero;
        NewDogReminder.gameObject.SetActive(false);
        // Hearts already placed under the parent are kept; only an empty one gets MAXHEART copies.
        if (_heartTotalNum == 0)
            for (int i = 0; i < GamePlayParams.MAXHEART; i++) Copy(PFHeart, HeartsParent);
        CounterSliderGlow.SetActive(false);
        Color glow = _counterSliderGlowColorStart = CounterSliderGlow.GetComponent<Image>().color;
        // Kept: of the glow's colour only the red stays.
        _counterSliderGlowColorEnd = new Color(glow.r, 0, 0, 0.5f);
        CounterSliderFreeze.SetActive(false);
        // Both colours differ only in alpha, 0 and 0.7, so the frost fades in and out without
        // changing its tint.
        Color frost = CounterSliderFreeze.GetComponent<Image>().color;
        (_counterSliderFreezeColorStart, _counterSliderFreezeColorEnd) = (frost with { a = 0 }, frost with { a = 0.7f });
    }

    /// <summary>Each prop can be used once a level.</summary>
    static void OnClick<T>(GameObject prop, Image[] pictures) where T : new()
    {
        var button = prop.GetComponent<Button>();
        button.onClick.AddListener(() =>
        {
            // Uses enabled and not interactable: SetInteractable writes the latter for all props
            // again and again, and would bring a used one back.
            button.enabled = false;
            events.Send<T>();
            foreach (Image picture in pictures) picture.color = used;
        });
    }

    public void RegisterAllEvents()
    {
        this.Listen<HeartEvent>(HeartSetEvent);
        this.Listen<UISliderSetMaxEvent>(CounterSliderSetMaxEvent);
        this.Listen<UISliderSetValueEvent>(CounterSliderSetValueEvent);
        this.Listen<UISliderShineEffectEvent>(CounterSliderEffectShine);
        this.Listen<FreezeDogWithEffectEvent>(CounterSliderEffectFreeze);
        this.Listen<UIPropAvailableButtonIndexSetEvent>(SetPropButtonObj);
        this.Listen<GameNewDogEvent>(ShowNewDogRemider);
        this.Listen<TouchCorrectDogEffectEvent>(TouchCorrectDogEffect);
        this.Listen<SetDogHeadTotalEvent>(SetHeadTotal);
        this.Listen<UIPropButtonAvailabilitySetEvent>(SetPropButtonsAvailability);
        this.Listen<UIPropButtoScrollLevelSetEvent>(SetPropButtonAvailabilityScrollLevel);
    }

    public void HeartSetEvent(HeartEvent e)
    {
        for (int i = 0; i < _heartTotalNum; i++)
        {
            // Lost hearts are marked from the end: of 5 places with 3 alive and 2 dead, places 3
            // and 4 get the mark and 0 to 2 lose it. A place that neither number covers stays as
            // it is.
            bool isLost = i >= _heartTotalNum - e.HeartDeadNum;
            if (isLost || i < e.HeartAliveNum) HeartsParent.GetChild(i).GetChild(0).gameObject.SetActive(isLost);
        }
    }

    /// <summary>
    /// The right-hand assignment runs first: the maximum has to grow before the value, which a
    /// slider holds within its range.
    /// </summary>
    public void CounterSliderSetMaxEvent(UISliderSetMaxEvent e) => CounterSlider.value = CounterSlider.maxValue = e.fill;
    public void CounterSliderSetValueEvent(UISliderSetValueEvent e) => CounterSlider.value = e.fill;

    public void CounterSliderEffectShine(UISliderShineEffectEvent e) => StartTask(Shine());

    IEnumerator Shine()
    {
        // Four steps make up the whole wait: 2 seconds would give steps of 0.5.
        float step = GamePlayParams.ResetTimerWaitTime * 0.25f;
        var glow = CounterSliderGlow.GetComponent<Image>();
        glow.color = _counterSliderGlowColorStart;
        CounterSliderGlow.SetActive(true);
        CounterSlider.transform.TweenScale(new Vector3(1.05f, 1.1f, 1.1f), step);
        for (int i = 0; i < 4; i++)
        {
            // Even steps go to the end colour and odd ones back, so four steps make two pulses and
            // finish on the starting colour.
            glow.TweenColor(i % 2 == 0 ? _counterSliderGlowColorEnd : _counterSliderGlowColorStart, step);
            yield return Wait.Seconds(step);
        }
        // Begins after the fourth step, so the bar is back at its size one step later than the
        // wait ends.
        CounterSlider.transform.TweenScale(1, step);
        CounterSliderGlow.SetActive(false);
        glow.color = _counterSliderGlowColorStart;
    }

    public void CounterSliderEffectFreeze(FreezeDogWithEffectEvent e) => StartTask(Frost());

    IEnumerator Frost()
    {
        var frost = CounterSliderFreeze.GetComponent<Image>();
        frost.color = _counterSliderFreezeColorStart;
        CounterSliderFreeze.SetActive(true);
        frost.TweenColor(_counterSliderFreezeColorEnd, 0.7f);
        yield return Wait.Seconds(GamePlayParams.FreezeWaitTimePre);
        frost.TweenColor(_counterSliderFreezeColorStart, 0.5f);
        // The overlay goes off after this wait, so it has to last at least the 0.5 seconds of the
        // fade for that to be seen whole.
        yield return Wait.Seconds(GamePlayParams.FreezeWaitTimeAf);
        CounterSliderFreeze.SetActive(false);
    }

    /// <summary>The first levels bring one prop each.</summary>
    public void SetPropButtonObj(UIPropAvailableButtonIndexSetEvent e)
    {
        // 1 shows Freeze, 2 adds Erase, 3 adds ResetTimer. Other numbers change nothing.
        if (e.index is < 1 or > 3) return;
        GoPropFreeze.SetActive(true);
        GoPropErase.SetActive(e.index > 1);
        GoPropResetTimer.SetActive(e.index > 2);
    }

    void SetInteractable(bool freeze, bool erase, bool resetTimer)
    {
        GoPropFreeze.GetComponent<Button>().interactable = freeze;
        GoPropErase.GetComponent<Button>().interactable = erase;
        GoPropResetTimer.GetComponent<Button>().interactable = resetTimer;
    }

    public void SetPropButtonsAvailability(UIPropButtonAvailabilitySetEvent e) => SetInteractable(e.Availaiblity, e.Availaiblity, e.Availaiblity);

    /// <summary>A wide field has no time limit.</summary>
    public void SetPropButtonAvailabilityScrollLevel(UIPropButtoScrollLevelSetEvent e)
    {
        // Erase alone stays usable; the other two are faded together with the bar. A later
        // UIPropButtonAvailabilitySetEvent overrides this for all three.
        SetInteractable(false, true, false);
        Endless.SetActive(true);
        foreach (Image picture in CounterSlider.GetComponentsInChildren<Image>(true).Concat(_imgsPropFreeze).Concat(_imgsPropResetTimer)) picture.color = picture.color with { a = 0.4f };
    }

    public void ShowNewDogRemider(GameNewDogEvent e) => StartTask(ShowAndHideNewDogReminder());

    IEnumerator ShowAndHideNewDogReminder()
    {
        // The banner is still inactive here, so without the true its label wouldn't be found.
        NewDogReminder.GetComponentInChildren<Label>(true).text = LangToString.NewDogReminder;
        NewDogReminder.gameObject.SetActive(true);
        NewDogReminder.TweenScale(1, GamePlayParams.ShowNewDogWaitTimePre);
        yield return Wait.Seconds(GamePlayParams.ShowNewDogWaitTimePre + GamePlayParams.ShowNewDogWaitTimeMid);
        // Kept: it is gone at once, and shrinks unseen.
        NewDogReminder.TweenScale(0, GamePlayParams.ShowNewDogWaitTimeAft);
        NewDogReminder.gameObject.SetActive(false);
    }

    public void SetHeadTotal(SetDogHeadTotalEvent e)
    {
        Fill(DogHeadParent, PFDogHead, e.Count, DogHeadList);
        Fill(DogHeadBackParent, PFDogHeadBack, e.Count, _dogHeadBackList);
        // Heads wait inactive and at zero size, from which TouchCorrectDogEffect lets them grow;
        // the backs are left as they were copied.
        foreach (Rectangle head in DogHeadList)
        {
            head.localScale = Vector3.zero;
            head.gameObject.SetActive(false);
        }
    }

    static void Fill(Rectangle parent, GameObject template, int count, List<Rectangle> into)
    {
        foreach (Transform child in parent) Destroy(child.gameObject);
        // Added in the order of the copies, so in a list that starts empty index 0 is the first
        // place in the row.
        for (int i = 0; i < count; i++) into.Add((Rectangle)Copy(template, parent).transform);
    }

    /// <summary>Lights fly from the dog to its place in the row of heads.</summary>
    public void TouchCorrectDogEffect(TouchCorrectDogEffectEvent e)
    {
        // Round 3 takes index 2, so the event has to come before the find raises the round. A wide
        // field has a single round and takes the first head left.
        int index = GamePlayParams.IsScrollLevel ? 0 : GamePlayParams.RoundCounter.Value - 1;
        // Before the first round, or when no head is left, the find shows nothing here.
        if (index < 0 || index >= DogHeadList.Count) return;
        Rectangle head = DogHeadList[index];
        if (GamePlayParams.IsScrollLevel) DogHeadList.RemoveAt(0);
        head.GetComponent<Image>().sprite = e.CorrectDog.GetComponent<DogInfoEffectManager>().face;
        Log.Info("特效：Float Light，Index：" + index);
        // On a wide field index stays 0, so recordIndex counts the finds instead: GoldFloat moves
        // its target 1.5 further right for each earlier one. The head appears only in the
        // callback, when scatter and flight are over.
        GetComponent<GoldFloat>().FloatToTargetPoint(e.CorrectDog, head, recordIndex++, () =>
        {
            head.gameObject.SetActive(true);
            head.TweenScale(1, 0.5f).Ease(Ease.BackOut);
        });
    }
}
