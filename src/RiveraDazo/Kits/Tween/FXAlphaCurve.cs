namespace RiveraDazo.Kits.Tweening;

/// <summary>Opacity of a group and of an image, from the start whenever it is enabled.</summary>
public class FXAlphaCurve : CurvePlayer
{
    /// <summary>The curve gives shares of the opacity that it found. (The name is fixed: templates use it.)</summary>
    public bool mutiplier = true;
    public bool ignoreTimeScale, destroyWhenComplete;

    float originValue;
    CanvasGroup canvasGrounp;
    Image image;

    protected override float step => ignoreTimeScale ? Clock.unscaledDeltaTime : Clock.deltaTime;

    public override void Awake()
    {
        canvasGrounp = GetComponent<CanvasGroup>();
        image = GetComponent<Image>();
        originValue = image != null ? image.color.a : canvasGrounp != null ? canvasGrounp.alpha : 0;
    }

    public override void OnEnable() => Begin();

    public override void UpdateValue()
    {
        float alpha = mutiplier ? curValue * originValue : curValue;
        if (canvasGrounp != null) canvasGrounp.alpha = alpha;
        if (image != null) image.color = image.color with { a = alpha };
    }

    protected override void Complete()
    {
        if (destroyWhenComplete) Destroy(gameObject);
    }
}
