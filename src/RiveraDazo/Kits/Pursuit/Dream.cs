namespace RiveraDazo.Kits.Pursuit;

/// <summary>A shadow of the thief runs ahead to the exit that he has in mind, again and again.</summary>
public class Dream : Component
{
    const float StepTime = 0.36f, Rest = 2, Soon = 0.6f;

    /// <summary>At first he tells at once; later whoever wants to know has to wait a little.</summary>
    const float Thought = 3;

    float wait = Soon;

    Image image;
    Tween run;

    internal void Begin(MovePoint start, List<MovePoint> way)
    {
        image = GetComponent<Image>();
        gameObject.SetActive(true);
        Run(start, way, wait);
        wait = Thought;
    }

    void Run(MovePoint start, List<MovePoint> way, float wait)
    {
        transform.position = start.transform.position;
        image.color = new Color(1, 1, 1, 0);
        Sequence steps = Tweens.Sequence().Wait(wait).Append(image.TweenAlpha(0.7f, 0.15f));
        foreach (MovePoint point in way) steps.Append(transform.TweenPosition(point.transform.position, StepTime).Ease(Ease.Linear));
        run = steps.Call(way[^1].Pop).Append(image.TweenAlpha(0, 0.3f)).Wait(Rest).OnEnd(() => Run(start, way, Soon)).TiedTo(gameObject);
    }

    public override void OnDisable() => run?.Stop();
}
