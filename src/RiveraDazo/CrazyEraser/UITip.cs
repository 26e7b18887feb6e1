namespace CrazyEraser;

/// <summary>Shows the riddle and, until the first touch, a hint.</summary>
public class UITip : Component
{
    const float Between = 0.5f;

    Animator ani;
    float time;

    /// <summary>The level may start anew.</summary>
    [NotStored] public bool canRest;

    public override void Awake() => CrazyEraserEnter.Instance.setCheck(this);

    public override void Start()
    {
        transform.Find("LevelTip").GetComponent<Label>().text = CrazyEraserEnter.Riddle(CrazyEraserEnter.Instance.levelId);
        ani = GetComponentInChildren<Animator>();
        Guide(true);
        SoundSource source = GetComponent<SoundSource>();
        if (source != null) source.volume = CrazyEraserEnter.bgmVolume;
    }

    internal void Guide(bool isShown) { if (ani != null) ani.SetBool("Guide", isShown); }

    public override void Update()
    {
        time += Clock.deltaTime;
        SetRest();
    }

    public void SetRest() { if (time >= Between) (canRest, time) = (true, 0); }
    public bool ISCanSetRest() => canRest;

    // Kept for the templates that call it.
    public void SelectLevelTip() { }
}
