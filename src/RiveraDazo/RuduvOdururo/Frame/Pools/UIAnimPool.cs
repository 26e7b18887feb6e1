/*
 * Shows rewards as flying icons and books them as they land. Create and Create2DItem open a
 * Flight, which holds the share per icon and the callbacks, then take icons from a pool per
 * template and hand them to Fly. Each tween ends in Land, which pays a share, makes the counter
 * jump and gives the icon back. When the jump is over, Popped closes the flights that are fully
 * paid. The list of flights and the flag isScaleCoin are shared by all showers, so several may
 * overlap.
 */
namespace RuduvOdururoEnter;

/// <summary>Rewards that one sees: icons spring out, fly to their counter, and each pays its share where it lands. Icons: 0 diamonds, 1 coins, 2 lives, 3 dice, 4 hammers, 5 a large one.</summary>
public class UIAnimPool : BaseBehavior
{
    /// <summary>Icons fly before all panels; the camera stands at -100.</summary>
    const float Before = -25;

    /// <summary>Fractions may be lost on the way.</summary>
    const double Slack = 0.5;

    public static UIAnimPool _instance;

    /// <summary>
    /// The pool used last; Take switches it with each template.
    /// </summary>
    public Pool_Comp m_UIAnimItemPool;
    public List<GameObject> uiAnimItemPrefab = new();
    public List<UIAnimItem> uiAnimItemList = new(), uiAnimItemList2 = new();
    public Vector3 startV3 = Vector3.zero;
    /// <summary>
    /// Working values: both creating methods set them just before Fly reads them.
    /// </summary>
    public float size = 25, time1 = 0.5f;

    /// <summary>The counter that icons fly to jumps at this moment.</summary>
    public bool isScaleCoin;

    /// <summary>A counter jumps for all that land meanwhile, and its last jump ends their flights.</summary>
    readonly List<Flight> flights = new();

    public override void OnEnable()
    {
        _instance = this;
        Initialize();
        StartRestore();
    }

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Initialize() => GiveBack(ref uiAnimItemList);
    public void RestoreAll() => Initialize();
    public void StartRestore() => GiveBack(ref uiAnimItemList2);
    public void StartCreate() => StartRestore();

    /// <summary>
    /// By reference, so that the field itself gets the fresh list.
    /// </summary>
    static void GiveBack(ref List<UIAnimItem> icons)
    {
        foreach (UIAnimItem icon in icons) icon.restore();
        icons = new();
    }

    /// <summary>The icon that has been out longest.</summary>
    public void DropFirst()
    {
        // The list may have been emptied by Initialize while an icon was out.
        if (uiAnimItemList.Count > 0) uiAnimItemList.RemoveAt(0);
    }

    UIAnimItem Take(int id, Transform parent, Vector3 end)
    {
        GameObject template = uiAnimItemPrefab[id];
        // The template's name picks the pool, so icons of different kinds don't mix.
        m_UIAnimItemPool = Singletons.Get<Pool_Comp>("Pool_" + template.name);
        m_UIAnimItemPool.getList<UIAnimItem>().setTemplate(template);
        m_UIAnimItemPool.transform.SetParent(parent);
        m_UIAnimItemPool.transform.localPosition = Vector3.zero;
        m_UIAnimItemPool.transform.localScale = Vector3.one;
        var icon = m_UIAnimItemPool.takeUnit<UIAnimItem>();
        // An icon that was used before may still be grown and turned from its last flight.
        icon.transform.localScale = Vector3.one;
        icon.transform.rotation = Rotation.identity;
        icon.Info(id, end, false, false);
        return icon;
    }

    void Launch(UIAnimItem icon)
    {
        uiAnimItemList.Add(icon);
        icon.gameObject.SetActive(true);
    }

    /// <param name="coin">All icons together.</param>
    /// <param name="ac">Whenever one has landed.</param>
    /// <param name="callback">Once, when all have.</param>
    /// <param name="addreliveCoin">Icons spread wider, and lives are paid.</param>
    public void Create(int id, Vector3 startPos, GameObject endPos, int count, double coin, Action ac, Action callback, bool addreliveCoin)
    {
        Vector3 end = endPos.transform.position;
        // Without icons nothing is paid and neither callback runs; the count is also the divisor
        // below.
        if (count < 1) return;
        // 100 coins on 10 icons make a share of 10 each. Number 5 lands without a sound.
        var flight = new Flight(endPos, id, coin / count, coin) { landed = ac, done = callback, paysLives = addreliveCoin, sounds = id != 5 };
        flights.Add(flight);
        for (int i = 0; i < count; i++)
        {
            UIAnimItem icon = Take(id, transform, new Vector3(end.x, end.y, Before));
            Transform place = icon.transform;
            // For number 5 the start is relative to this pool, for the others it is a place in the
            // world.
            if (id == 5) place.localPosition = startPos + new Vector3(0, 0, -10);
            else place.position = startPos + new Vector3(0, 0, Before);
            // With lives each icon draws its own distance, which gives a ragged cloud; otherwise
            // all start on an even ring.
            float spread = addreliveCoin ? Chance.Range(0.5f, 1.2f) : 0.2f;
            // Dice and hammers get no tweens; UIAnimItem ends them by its count of updates.
            if (id is 0 or 1 or 2 or 5)
            {
                (size, time1) = (id == 5 ? 90 : 25, 0.5f);
                Fly(icon, flight, Around(i, count, spread), new Vector3(end.x, end.y, Before), 2);
            }
            Launch(icon);
        }
    }

    /// <summary>The same within a panel.</summary>
    /// <param name="callback">Whenever one has landed.</param>
    public void Create2DItem(int id, Vector3 startPos, GameObject endPos, Transform parentTran, int countNum, double coinNum, Action callback)
    {
        if (countNum < 1) return;
        // With paysLives and sounds left unset, these icons land silently and number 2 adds no
        // lives, while diamonds and coins are paid as usual.
        var flight = new Flight(endPos, id, coinNum / countNum, coinNum) { landed = callback };
        flights.Add(flight);
        for (int i = 0; i < countNum; i++)
        {
            Vector3 end = endPos.transform.position;
            UIAnimItem icon = Take(id, parentTran, end);
            icon.transform.position = startPos;
            (size, time1) = (1.5f, 0.5f);
            Fly(icon, flight, Around(i, countNum, Chance.Range(0.5f, 1.2f)), end, 1);
            Launch(icon);
        }
    }

    /// <summary>One icon that stays where it is.</summary>
    public void Create2(int id, Vector3 vStart, bool hit, bool big)
    {
        UIAnimItem icon = Take(id, transform, Vector3.zero);
        icon.transform.localPosition = vStart;
        Launch(icon);
    }

    /// <summary>
    /// Spreads icons evenly over a circle, clockwise from the top: of four, number 0 goes up, 1
    /// right, 2 down and 3 left. A single icon goes straight up.
    /// </summary>
    static Vector3 Around(int i, int count, float radius)
    {
        (float sin, float cos) = MathF.SinCos(2 * MathF.PI / count * i);
        return new Vector3(sin, cos, 0) * radius;
    }

    void Fly(UIAnimItem icon, Flight flight, Vector3 aside, Vector3 end, int growths)
    {
        Transform place = icon.transform;
        Sequence growing = Tweens.Sequence();
        for (int i = 0; i < growths; i++) growing.Append(place.TweenScale(size, time1));
        growing.TiedTo(icon);
        if (icon.index <= 2) place.TweenRotation(new Vector3(0, 180, 0), Chance.Range(0.25f, 0.35f)).Loop(-1).TiedTo(icon);
        // 0.33 seconds aside and then 0.55 to 1.05 to the counter: icons land one by one, between
        // 0.88 and 1.38 seconds after the start.
        Tweens.Sequence()
            .Append(place.TweenPosition(place.position + aside, 0.33f))
            .Append(place.TweenPosition(end, Chance.Range(0.55f, 1.05f)).Ease(Ease.SineIn))
            .Call(() => Land(icon, flight)).TiedTo(icon);
    }

    void Land(UIAnimItem icon, Flight flight)
    {
        // Paid first, so that the landed callback and Popped already find the new sums.
        flight.Pay();
        // A landing either starts a jump of 0.2 seconds or falls within one, so Popped still runs
        // after the last icon of a flight.
        if (!isScaleCoin)
        {
            isScaleCoin = true;
            Transform counter = flight.counter.transform;
            Tweens.Sequence().Append(counter.TweenScale(1.5f, 0.1f)).Append(counter.TweenScale(1, 0.1f)).Call(Popped).TiedTo(this);
        }
        flight.landed?.Invoke();
        // The turning has no end, and a growth in two steps lasts a second, longer than the
        // shortest flight. Both must stop before the icon is used again.
        Tweens.Stop(icon);
        DropFirst();
        icon.restore();
    }

    void Popped()
    {
        isScaleCoin = false;
        // FindAll returns a new list, so flights can be removed here, and done may start further
        // ones. 30 coins in ten shares end at 29.5, which only the tenth landing reaches.
        foreach (Flight flight in flights.FindAll(f => f.paid >= f.amount - Slack))
        {
            // Removed before done is called, so that it can't be called twice.
            flights.Remove(flight);
            if (flight.done is not null)
            {
                flight.done();
                Log.Info("结束...");
            }
            // Looked up after done, as that callback may have closed the wheel or the bar.
            Turntable wheel = Turntable.Instance;
            TopDlg top = TopDlg._instance;
            if (wheel != null && wheel.gameObject.activeInHierarchy && top != null && top.gameObject.activeInHierarchy && !wheel.isTwo) top.Hide();
        }
    }
}
