using DrawPunchEnter;

namespace Games.Tests;

/// <summary>Swipes at the nearest opponent, and misses a little each time.</summary>
sealed class PunchPlayer(HeadlessHost host, int seed)
{
    const int SwipeFrames = 6;
    static readonly Vector2 finger = new(540, 700);

    readonly Random random = new(seed);

    static Transform body => PlayerMgr.Instance.ItemView.BodyTR;

    public static bool isOver => BattleMgr.Instance.state != BattleState.Game;

    public void Start()
    {
        host.Step(20);
        Touch(InputEvent.Kind.Press, new Vector2(540, 190));
        host.Step(2);
        Touch(InputEvent.Kind.Release, new Vector2(540, 190));
        host.Step(5);
        frame = 28;
        lines.Add("21 tap 270 865");
    }

    static void Touch(InputEvent.Kind kind, Vector2 at) => Input.Inject(new InputEvent(kind, at));

    public readonly List<string> lines = new();
    public int frame;

    public void Swipe(Vector2 way, int frames = SwipeFrames)
    {
        Vector2 end = finger + way * (frames * 50);
        lines.Add(FormattableString.Invariant($"{frame + 1} touch {finger.x / 2:0} {960 - finger.y / 2:0}"));
        lines.Add(FormattableString.Invariant($"{frame + 1 + frames} drag {end.x / 2:0} {960 - end.y / 2:0}"));
        lines.Add(FormattableString.Invariant($"{frame + 2 + frames} lift"));
        frame += frames + 2;
        Touch(InputEvent.Kind.Press, finger);
        host.Step();
        for (int i = 1; i <= frames; i++)
        {
            Touch(InputEvent.Kind.Move, finger + way * (i * 50));
            host.Step();
        }
        Touch(InputEvent.Kind.Release, finger + way * (frames * 50));
        host.Step();
    }

    public void Strike()
    {
        Transform foe = EnemyMgr.Instance.GetNearEnemy(body);
        if (foe != null)
        {
            Vector3 way = foe.position - body.position;
            float angle = MathF.Atan2(way.z, way.x) + (random.NextSingle() - 0.5f) * 0.5f;
            Swipe(new Vector2(MathF.Cos(angle), MathF.Sin(angle)), Math.Clamp((int)(way.magnitude * 0.7f), 3, 10));
        }
        host.Step(30);
        frame += 30;
    }
}
