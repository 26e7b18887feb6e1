using DrawPunchEnter;

namespace Games.Tests;

/// <summary>Draws from the boxer to the nearest opponent, or to the button of a trap in which one stands, and misses a little each time.</summary>
sealed class PunchPlayer(HeadlessHost host, int seed = 0)
{
    /// <summary>Pixels by which both ends of a stroke may be wrong.</summary>
    const float Miss = 45;

    static readonly Vector2 start = new(540, 190);

    readonly Random random = new(seed);
    readonly Hand hand = new(host);

    static Transform boxer => PlayerMgr.Instance.ItemView.BodyTR;

    /// <summary>Where the picture shows a place on the floor.</summary>
    static Vector2 OnScreen(Vector3 place)
    {
        Vector3 point = CameraMgr.Instance.camera.WorldToScreenPoint(place with { y = 0 });
        return new Vector2(point.x, point.y);
    }

    static bool HasFloor(Transform one) => Physics.Raycast(one.position with { y = 5 }, Vector3.down, 6, 1 << Layers.Number("Water"));

    Vector2 Missed(Vector2 at) => at + new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1) * Miss;

    /// <summary>Presses the button that begins the fight.</summary>
    public void Start()
    {
        host.Step(20);
        hand.Tap(start, held: 2, after: 5);
    }

    public void Draw(Vector2 from, Vector2 to, int frames = 10) => hand.Drag(from, to, frames);

    public void FlyTo(Vector3 place) => Draw(OnScreen(boxer.position), OnScreen(place));

    public void Strike()
    {
        Transform aim = FindObjects<TrapButton>().FirstOrDefault(button => button.isWorthIt).Exists(out TrapButton trap)
            ? trap.transform
            : EnemyMgr.Instance.EnemyItemViewList.Where(foe => foe.isUp && HasFloor(foe.BodyTR)).MinBy(foe => Vector3.Distance(foe.BodyTR.position, boxer.position))?.BodyTR;
        if (aim != null) Draw(Missed(OnScreen(boxer.position)), Missed(OnScreen(aim.position)));
        host.Step(35);
    }

    /// <summary>A circle around the boxer, whoever is near.</summary>
    public void Circle()
    {
        Vector2 middle = OnScreen(boxer.position);
        Vector2 At(int i) => middle + new Vector2(MathF.Sin(i * MathF.PI / 6), -MathF.Cos(i * MathF.PI / 6)) * 140;
        hand.Press(At(0), after: 2);
        for (int i = 1; i <= 12; i++) hand.Move(At(i), after: 2);
        hand.Lift(after: 36);
    }

    /// <summary>Any way, any length.</summary>
    public void Scrawl()
    {
        (float angle, float length) = (random.NextSingle() * 2 * MathF.PI, 200 + 300 * random.NextSingle());
        Vector2 from = OnScreen(boxer.position);
        Draw(from, from + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * length);
        host.Step(35);
    }
}
