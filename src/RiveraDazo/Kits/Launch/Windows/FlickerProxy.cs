namespace RiveraDazo.Kits.Launch;

/// <summary>The text and the picture beside it come and go. Either may be missing.</summary>
public class FlickerProxy : Component
{
    public const float SHAKE_RATE = 1.5f;

    public Label txt;
    public Image img;

    float timer;

    public override void Awake() => (txt, img) = (GetComponent<Label>(), GetComponent<Image>());

    public override void OnEnable() => timer = 0;

    public override void Update()
    {
        timer += Clock.deltaTime * SHAKE_RATE;
        float alpha = MathF.Abs(MathF.Sin(timer));
        if (txt != null) Util.SetAlpha(txt, alpha);
        if (img != null) Util.SetAlpha(img, alpha);
    }
}
