namespace FallingUnblock;

/// <summary>Lets a sprite fade by a curve, a second each time.</summary>
public class FadeAlpha : Component
{
    public Curve fadeCurve = new();

    SpriteRenderer spriteRenderer;
    Color _color;
    float _timer;

    public override void Awake()
    {
        spriteRenderer = GetComponent<SpriteRenderer>();
        _color = spriteRenderer.color;
    }

    public override void Update()
    {
        _timer += Clock.deltaTime;
        _color.a = fadeCurve.Evaluate(_timer);
        spriteRenderer.color = _color;
        if (_timer >= 1) _timer = 0;
    }
}
