using System.Globalization;
using TinyStaticData;

namespace ZirovUdaravuriru;

public partial class ZirovUdaravuriruLevelEnter
{
    const int Shuffle = 0, Freezing = 1, Magnet = 2;

    // Numbers of the texts.
    const int ToolFirst = 27800005, NeedsRoom = 27800006, StandsStill = 27800007, UsedUp = 27800008, TimeIsUp = 27800009,
        HandFirst = 27800010, NotHere = 27800011, OneMore = 27800012, IsFull = 27800013;

    /// <summary>Says for a moment what is wrong.</summary>
    public GameObject notice;
    Tween noticeEnd;

    /// <summary>Left of each.</summary>
    [NotStored] public List<int> propCountList = new();
    public float freezeTime = 8;

    /// <summary>Frost over the screen; its first child holds the snow.</summary>
    public GameObject freezeUI;

    ParticleSystem snow => freezeUI.transform.GetChild(0).GetComponentInChildren<ParticleSystem>(true);
    Button ButtonOf(int prop) => propParent.GetChild(prop).GetChild(0).GetComponent<Button>();

    /// <summary>Says below each what it does.</summary>
    /// <param name="first">The number of the first text; those of the others follow.</param>
    internal void NameProps(int first) { for (int i = 0; i < propParent.childCount; i++) propParent.GetChild(i).GetChild(2).GetComponent<Label>().text = TinyLang.Get(first + i); }

    public void SetProp(bool addListenerFlag)
    {
        for (int i = 0; i < propParent.childCount; i++)
        {
            Transform prop = propParent.GetChild(i);
            bool isLeft = propCountList[i] > 0;
            if (addListenerFlag) ExplainRefusals(i);
            prop.GetChild(0).gameObject.SetActive(isLeft);
            prop.GetChild(1).gameObject.SetActive(!isLeft);
            prop.GetChild(2).gameObject.SetActive(isLeft);
            if (!isLeft) continue;
            prop.GetChild(0).GetChild(0).GetComponentInChildren<Label>().text = propCountList[i].ToString(CultureInfo.InvariantCulture);
            Button button = ButtonOf(i);
            if (addListenerFlag) button.onClick.AddListener(() => ClickUseProp(button));
        }
    }

    void Say(int text)
    {
        noticeEnd?.Stop();
        notice.GetComponentInChildren<Label>(true).text = TinyLang.Get(text);
        notice.SetActive(true);
        Tweens.Stop(notice.transform, jumpToEnd: true);
        notice.transform.PunchScale(Vector3.one * 0.12f, 0.3f, 2);
        noticeEnd = DelayFunction(2, () => notice.SetActive(false));
    }

    /// <summary>A tool that cannot be used gets no click, so the touch is asked for.</summary>
    void ExplainRefusals(int prop)
    {
        Transform tool = propParent.GetChild(prop);
        for (int look = 0; look < 2; look++)
            tool.GetChild(look).gameObject.AddComponent<EventTrigger>().Add(Callback.OnPointerDown, _ =>
            {
                bool isLeft = propCountList[prop] > 0;
                if (!isPlayed || isLeft && ButtonOf(prop).interactable) return;
                Shake(tool);
                if (isLeft) Say(prop == Freezing ? StandsStill : PointAtPair() ? OneMore : NeedsRoom);
                else Say(LevelSet.levelConfigList[levelId - 1].propCountArray[prop] > 0 ? UsedUp : NotHere);
            });
    }

    /// <summary>Without room for the magnet, a pair in the bar is the way out: it hops, and so does a third that lies in sight.</summary>
    bool PointAtPair()
    {
        foreach (Transform[] pair in putList.GroupBy(TypeOf).Select(kind => kind.ToArray()).Where(kind => kind.Length == 2))
        {
            // The notice lies over the lower edge of the heap.
            Thing third = levelParent.GetComponentsInChildren<Thing>()
                .Where(thing => TypeOf(thing.transform) == TypeOf(pair[0]) && ThingAt(tempMainCamera.WorldToScreenPoint(thing.transform.position)) == thing)
                .MaxBy(thing => thing.transform.position.z);
            if (third == null) continue;
            Hop(third.transform);
            foreach (Transform item in pair)
            {
                Tweens.Stop(item, jumpToEnd: true);
                // A pick may push it aside meanwhile, which sets its place right, but not its size.
                item.PunchPosition(new Vector3(0, 0, 0.2f), 0.5f, 3);
            }
            return true;
        }
        return false;
    }

    static void Shake(Transform what)
    {
        Sound("refused");
        Tweens.Stop(what, jumpToEnd: true);
        what.PunchPosition(new Vector3(14, 0, 0), 0.4f);
    }

    /// <summary>While a tool is taught, the heap waits for it.</summary>
    void PointAtTool(Thing touched)
    {
        Refuse(touched);
        Shake(propParent.GetChild(levelId - 2));
        Say(ToolFirst);
    }

    static void Refuse(Thing touched)
    {
        Tweens.Stop(touched.transform, jumpToEnd: true);
        touched.transform.PunchRotation(new Vector3(0, 12, 0), 0.4f);
    }

    void SetReady(int prop, bool isReady)
    {
        Button button = ButtonOf(prop);
        button.interactable = isReady;
        // Also of one that is used up and hidden: its frost may end later.
        button.GetComponentInChildren<CanvasGroup>(inactiveToo: true).alpha = isReady ? 1 : 0.4f;
    }

    public void ClickUseProp(Button button)
    {
        if (!isPlayed || levelParent.childCount == 0) return;
        int prop = button.transform.parent.siblingIndex;
        if (!Use(prop)) return;
        propCountList[prop]--;
        SetProp(false);
        if (levelId is >= 2 and <= 4) UIGuideTrans.SetActive(false);
    }

    bool Use(int prop)
    {
        if (prop == Magnet ? isFull : prop == Freezing && tempFreezeTime > 0) return false;
        Sound(prop switch { Shuffle => "shuffle", Freezing => "freeze", _ => "magnet" });
        if (prop == Shuffle) Stir();
        else if (prop == Magnet) Pull();
        else
        {
            tempFreezeTime = freezeTime;
            freezeUI.SetActive(true);
            snow.Play();
            SetReady(Freezing, false);
        }
        return true;
    }

    void EndFreeze()
    {
        freezeUI.SetActive(false);
        snow.Stop();
        snow.Clear();
        SetReady(Freezing, true);
    }

    void Stir()
    {
        Freeze(false);
        Body[] all = [.. heap];
        Log.Info("Shuffles " + all.Length + " things");
        float strength = all.Length * 0.5f;
        foreach (Body body in all)
            body.AddForce(new Vector3(Chance.Range(-strength, strength) * 0.1f, Chance.Range(5, 40), Chance.Range(-strength, strength) * 0.1f), ForceMode.Impulse);
        PausePhysical();
    }

    /// <summary>Completes three of a kind that is wanted: of one in the bar, or of any.</summary>
    void Pull()
    {
        Transform begun = putList.Find(item => cardList.Exists(card => card.typeIndex == TypeOf(item)));
        // Kept: the last card is never drawn, unless it is the only one.
        int type = begun != null ? TypeOf(begun) : cardList[Chance.Range(0, Math.Max(1, cardList.Count - 1))].typeIndex;
        int wanted = 3 - (begun == null ? 0 : putList.Count(item => TypeOf(item) == type));
        foreach (Transform item in levelParent.Cast<Transform>().Where(item => TypeOf(item) == type).Take(wanted).ToArray()) ClickPut(item);
    }

    static int TypeOf(Transform item) => int.Parse(item.name, CultureInfo.InvariantCulture);

    /// <summary>With so few places left in the bar the magnet calls for a finger.</summary>
    const int Narrow = 3;

    /// <summary>The magnet works when there is room for what it would bring.</summary>
    void RefreshMagnet()
    {
        int room = putPosXArray.Length - putList.Count;
        int[] begun = [.. putList.GroupBy(TypeOf).Where(kind => cardList.Exists(card => card.typeIndex == kind.Key)).Select(kind => kind.Count())];
        bool helps = !isFull && (begun.Length > 0 ? 3 - begun.Min() < room : room > 2);
        SetReady(Magnet, helps);
        if (!helps || room > Narrow) return;
        // Before the bar is full, not after.
        Transform button = ButtonOf(Magnet).transform;
        Tweens.Stop(button, jumpToEnd: true);
        button.PunchScale(Vector3.one * 0.35f, 0.9f, 3);
    }
}
