namespace DrawLinesToEscape;

/// <summary>Shows that there is one stroke, and no second one: whoever tries to draw again hears and sees it.</summary>
public class StrokeLeft : Component
{
    static readonly Vector3 shake = new(28, 0, 0);

    public Image star;
    public Label count;
    public SoundClip refused;
    PathBrush brush;
    bool isReady = true;

    public override void Start() => brush = FindObject<PathBrush>();

    public override void LateUpdate()
    {
        if (brush.canDraw != isReady) Show(brush.canDraw);
        if (isReady || !Input.GetMouseButtonDown(0) || brush.IsOverButton()) return;
        transform.PunchPosition(shake, 0.4f, 12);
        brush.GetComponentInParent<SoundSource>().PlayOnce(refused, DrawLinesToEscapeEnter.effectVolume);
    }

    void Show(bool ready)
    {
        isReady = ready;
        count.text = ready ? "1" : "0";
        star.color = Color.white with { a = ready ? 1 : 0.3f };
        transform.PunchScale(new Vector3(0.25f, 0.25f, 0), 0.3f);
    }
}
