using DrawPunchEnter;

namespace Games.Tests;

/// <summary>Swipes at the nearest opponent, and misses a little each time.</summary>
sealed class PunchPlayer(HeadlessHost host, int seed = 0)
{
    /// <summary>Pixels that the finger moves in a frame.</summary>
    const int Pace = 50;

    static readonly Vector2 finger = new(540, 700), start = new(540, 190);

    readonly Random random = new(seed);

    static void Touch(InputEvent.Kind kind, Vector2 at) => Input.Inject(new InputEvent(kind, at));

    /// <summary>Presses the button that begins the fight.</summary>
    public void Start()
    {
        host.Step(20);
        Touch(InputEvent.Kind.Press, start);
        host.Step(2);
        Touch(InputEvent.Kind.Release, start);
        host.Step(5);
    }

    public void Swipe(Vector2 way, int frames)
    {
        Touch(InputEvent.Kind.Press, finger);
        host.Step();
        for (int i = 1; i <= frames; i++)
        {
            Touch(InputEvent.Kind.Move, finger + way * (i * Pace));
            host.Step();
        }
        Touch(InputEvent.Kind.Release, finger + way * (frames * Pace));
        host.Step();
    }

    public void Strike()
    {
        Transform body = PlayerMgr.Instance.ItemView.BodyTR, foe = EnemyMgr.Instance.GetNearEnemy(body);
        if (foe != null)
        {
            Vector3 way = foe.position - body.position;
            float angle = MathF.Atan2(way.z, way.x) + (random.NextSingle() - 0.5f) * 0.5f;
            Swipe(new Vector2(MathF.Cos(angle), MathF.Sin(angle)), Math.Clamp((int)(way.magnitude * 0.7f), 3, 10));
        }
        host.Step(30);
    }
}
