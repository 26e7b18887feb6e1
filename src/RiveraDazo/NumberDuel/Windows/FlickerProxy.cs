namespace NumberDuelEnter;

/// <summary>A text that comes and goes.</summary>
public class FlickerProxy : Component
{
    const float SHAKE_RATE = 1.5f;

    public Label txt;
    float timer;

    public override void OnEnable() => timer = 0;

    public override void Update()
    {
        timer += Clock.deltaTime * SHAKE_RATE;
        txt.color = txt.color with { a = MathF.Abs(MathF.Sin(timer)) };
    }
}
