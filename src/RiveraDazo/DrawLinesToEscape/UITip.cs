namespace DrawLinesToEscape;

/// <summary>The hint: a button, and a panel with a picture of the stroke. Late levels keep it covered for a while.</summary>
public class UITip : Component
{
    const int LastOpenLevel = 16, LastRedSecond = 10;

    /// <summary>A hand of the template's own, which the first press takes away.</summary>
    public GameObject GuideObject;

    /// <summary>Stands where the countdown was, once the hint is free.</summary>
    public Label tips;
    public Label txt_tip, txt_closeTip, txt_ui_tips;

    [NotStored] public Button tipBtn;

    /// <summary>The panel, its picture, and what covers that.</summary>
    [NotStored] public GameObject tip, TipImg, Mark;

    /// <summary>The red dot that says: there is a hint for you.</summary>
    [NotStored] public GameObject RedP;
    [NotStored] public Label timeText;

    /// <summary>Seconds since the last count, and left to wait.</summary>
    [NotStored] public float Timer, time = 40;

    readonly List<PointerHit> hits = new();

    static int level => DrawLinesToEscapeEnter.currentLevelID;

    public override void Start()
    {
        tipBtn = transform.Find("TipBtn").GetComponent<Button>();
        tip = transform.Find("Tip").gameObject;
        (TipImg, Mark) = (tip.transform.Find("TipImg").gameObject, tip.transform.Find("Mark").gameObject);
        RedP = tipBtn.transform.Find("redP").gameObject;
        timeText = tip.GetComponentInChildren<Label>(inactiveToo: true);
        tipBtn.onClick.AddListener(Open);
        if (GuideObject != null) GuideObject.SetActive(false);

        // First of all: the countdown's place takes one of these texts.
        Write(txt_tip, level switch { 1 or 2 => 245002, 16 => 245005, 19 => 245004, _ => 0 });
        Write(tips, 245001);
        Write(txt_ui_tips, 245001);
        Write(txt_closeTip, 245003);
        if (level > LastOpenLevel) return;
        Free();
        timeText.color = Color.red;
        tipBtn.transform.TweenScale(1.1f, 0.5f).Ease(Ease.Linear).Loop(-1, backAndForth: true);
    }

    static void Write(Label label, int id)
    {
        if (label != null) label.text = id == 0 ? "" : TinyStaticData.TinyLang.Get(id);
    }

    void Free()
    {
        RedP.SetActive(true);
        timeText.text = tips.text;
        Mark.SetActive(false);
        TipImg.SetActive(true);
    }

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0)) Press();
        Timer += Clock.deltaTime;
        if (level <= LastOpenLevel || Timer < 1 || time <= 0) return;
        Timer = 0;
        time--;
        timeText.text = time + "S";
        if (time <= LastRedSecond) timeText.color = Color.red;
        if (time == 0) Free();
    }

    void Press()
    {
        if (GuideObject != null) GuideObject.SetActive(false);
        if (!tip.activeInHierarchy) return;
        EventSystem.current.RaycastAll(new PointerEvent { position = Input.mousePosition }, hits);
        if (hits.Count == 0 || hits[0].gameObject.tag != "tag16") return;
        guid.Pause(false);
        tip.SetActive(false);
    }

    void Open()
    {
        if (tip.activeInHierarchy) return;
        tip.SetActive(true);
        guid.Pause(true);
    }
}
