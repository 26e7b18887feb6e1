/*
 * Puts short-lived texts, combo counts, badges and notes on a canvas, reached through the static
 * Instance that Awake sets. Place copies a template under this object and positions it, and
 * WorldToScreen turns a spot in the world into a canvas position for it. A new combo or badge
 * replaces the one before, while hint notes pass through Rising and Rise, which grow, lift, fade
 * and destroy them.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Numbers and notes that rise from the road.</summary>
public class ShowDynamicTextMgr : Component
{
    public static ShowDynamicTextMgr Instance;

    /// <summary>The canvas. (The name is fixed.)</summary>
    public Canvas _cnavas;
    public GameObject cutHpPrefab, comboPrefab, InspireTipGo;

    /// <summary>Those that are shown, and spare badges.</summary>
    GameObject comboGo, inspireTipGo;
    public List<GameObject> inspireTipGoStorage = new();

    public bool isFade;
    public float fadeTime;

    /// <summary>Notes: a text, that a run costs power, a new floor.</summary>
    public GameObject hintTextGo, cutPowGo, rankHintGo;

    public override void Awake()
    {
        Instance = this;
        if (_cnavas == null) _cnavas = GetComponentInParent<Canvas>();
    }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.J)) ShowCutHp(65, PlayerController.Instance.mTrans);
        if (Input.GetKeyDown(Key.K)) ShowCombo(5);
        if (!isFade || (fadeTime -= Clock.deltaTime) > 0) return;
        isFade = false;
        comboPrefab.SetActive(false);
    }

    /// <summary>
    /// The copy is switched on explicitly, so a template may itself be inactive. The position
    /// counts from the copy's anchor, in canvas units.
    /// </summary>
    GameObject Place(GameObject template, Vector3 at)
    {
        GameObject one = Copy(template, transform);
        one.transform.localScale = Vector3.one;
        one.transform.localPosition = Vector3.zero;
        one.SetActive(true);
        ((Rectangle)one.transform).anchoredPosition = at;
        return one;
    }

    public Vector3 WorldToScreen(Transform trans)
    {
        // The viewport runs from 0 to 1 with its origin in a corner, but the result counts from
        // the canvas centre, hence the half size taken off: on a canvas 1000 wide, 0.75 gives 250
        // and 0.5 gives 0.
        Vector3 view = Camera.main.WorldToViewportPoint(trans.position);
        Vector2 size = ((Rectangle)_cnavas.transform).rect.size;
        return new Vector3(view.x * size.x - size.x / 2, view.y * size.y - size.y / 2, 0);
    }

    /// <summary>It ends by itself.</summary>
    public void ShowCutHp(int num, Transform tf) => Place(cutHpPrefab, WorldToScreen(tf)).GetComponent<ShowCutHpUI>().scoreNum.text = "-" + Common.ConvertIntToString(num);

    public void ShowCombo(int num)
    {
        // Destroyed first, so that two counts never lie on the same spot.
        if (comboGo != null) Destroy(comboGo);
        comboGo = Place(comboPrefab, new Vector3(200, 446, 0));
        comboGo.GetComponent<ShowComboUI>().numT.text = num.ToString();
        ShowInspireTip(num);
    }

    /// <returns>From 1; 0 for a row that gets no praise.</returns>
    public static int BadgeOf(int count) => count switch
    {
        5 => 1, 10 => 2, 20 => 3, 40 => 4, 60 => 5, 100 => 6, 150 => 7,
        > 150 when count % 50 == 0 => 8,
        _ => 0,
    };

    public void ShowInspireTip(int count)
    {
        int badge = BadgeOf(count);
        // Leaving before the destroy below keeps an earlier badge on show: at 11 strikes the one
        // from 10 is not touched.
        if (badge == 0) return;
        if (inspireTipGo != null) Destroy(inspireTipGo);
        inspireTipGo = Place(InspireTipGo, new Vector3(240, 260, 0));
        Graphic[] images = inspireTipGo.GetComponent<ShowInspireTipUI>().images;
        // Badges count from 1 and pictures from 0: 20 strikes give badge 3, so only images[2]
        // stays on. The pictures must be in the order of BadgeOf.
        for (int i = 0; i < images.Length; i++) images[i].gameObject.SetActive(i == badge - 1);
    }

    public void ShowCoinEffect(Transform tf) => UIAnimaPool_2.Instance.CreateGoldEffect(WorldToScreen(tf));
    public void ShowEatCoinEffect(Transform tf) => UIAnimaPool_2.Instance.CreateEatGoldEffect(WorldToScreen(tf));

    public void ShowHintText(string text)
    {
        GameObject note = Rising(hintTextGo);
        Label label = note.GetComponentInChildren<Label>();
        label.text = text;
        StartTask(Rise(note, 0.5f, () => label.TweenAlpha(0, 0.3f)));
    }

    public void ShowCutPowHint()
    {
        GameObject note = Rising(cutPowGo);
        StartTask(Rise(note, 0.8f, () => note.GetComponent<CanvasGroup>().TweenAlpha(0, 0.5f)));
    }

    GameObject Rising(GameObject template)
    {
        GameObject note = Place(template, Vector3.zero);
        // Overrides the full scale that Place has set, so that the note grows from nothing.
        note.transform.localScale = Vector3.zero;
        note.transform.TweenScale(1, 0.2f);
        return note;
    }

    /// <summary>
    /// The fade comes as a function because calling it starts the tween: it must not begin before
    /// the climb is over. The note is destroyed last, since both tweens still work on it.
    /// </summary>
    static IEnumerator Rise(GameObject note, float seconds, Func<Tween> fade)
    {
        yield return ((Rectangle)note.transform).TweenAnchoredPosition(new Vector2(0, 150), seconds);
        yield return fade();
        Destroy(note);
    }

    public void ShowRankHint(string str) => Place(rankHintGo, Vector3.zero).GetComponent<AddRankHint>().ShowText(str);

    /// <summary>A spare badge.</summary>
    public GameObject recycle()
    {
        // Needs at least one spare, as index 0 of an empty list throws. DisableTip adds at the
        // end, so the one longest in store goes out first.
        GameObject one = inspireTipGoStorage[0];
        inspireTipGoStorage.RemoveAt(0);
        one.SetActive(true);
        return one;
    }

    public void DisableTip(GameObject target)
    {
        target.SetActive(false);
        inspireTipGoStorage.Add(target);
    }
}
