namespace DrawLinesToEscape;

/// <summary>
/// Shows that there is one stroke. Once that is drawn the sign goes, or it would look like a mark for the player; whoever tries to draw
/// again sees it for a moment, empty.
/// </summary>
public class StrokeLeft : Component
{
    const float Leaving = 0.2f, Shown = 0.9f;

    static readonly Vector3 shake = new(28, 0, 0);

    public Image star;
    public Label count;
    public SoundClip refused;
    PathBrush brush;
    Tween leaving;
    bool isReady = true;

    public override void Start() => brush = FindObject<PathBrush>();

    public override void LateUpdate()
    {
        if (brush.canDraw != isReady) Show(brush.canDraw);
        if (isReady || !Input.GetMouseButtonDown(0) || brush.IsOverButton()) return;
        Scale(1, 0);
        CancelCalls(nameof(Leave));
        CallLater(nameof(Leave), Shown);
        transform.PunchPosition(shake, 0.4f, 12);
        brush.GetComponentInParent<SoundSource>().PlayOnce(refused, DrawLinesToEscapeEnter.effectVolume);
    }

    void Show(bool ready)
    {
        isReady = ready;
        count.text = ready ? "1" : "0";
        star.color = Color.white with { a = ready ? 1 : 0.3f };
        Scale(ready ? 1 : 0, Leaving);
    }

    public void Leave()
    {
        if (!isReady) Scale(0, Leaving);
    }

    void Scale(float size, float seconds)
    {
        leaving?.Stop();
        leaving = transform.TweenScale(size, seconds);
    }
}
