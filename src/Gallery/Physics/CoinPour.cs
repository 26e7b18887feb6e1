/*
 * Pours coins one by one over three rows of pegs onto a paddle that turns between two walls. Start
 * sets up the scene and the repeating call to Pour, which ends itself.
 */
namespace Gallery;

/// <summary>Flat coins pour over pegs into a bowl that turns.</summary>
public sealed class CoinPour : Demo
{
    public int poured { get; private set; }
    public Body2D paddle { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 5, -20), new Vector3(0, 4.5f, 0));
        Stage.FlatBox("floor", "slate", new Vector2(0, -0.5f), new Vector2(12, 1));
        Stage.FlatBox("left", "slate", new Vector2(-5.5f, 2), new Vector2(1, 4));
        Stage.FlatBox("right", "slate", new Vector2(5.5f, 2), new Vector2(1, 4));
        // The middle row is shifted by 1, so gaps lie over pegs: peg 7 is at x = 1, y = 6.3.
        for (int i = 0; i < 15; i++) Stage.FlatBall("peg", "violet", new Vector2(i % 5 * 2 - 4 + i / 5 % 2, 5 + i / 5 * 1.3f), 0.4f);
        paddle = Stage.FlatBox("paddle", "pink", new Vector2(0, 2), new Vector2(5, 0.3f)).AddComponent<Body2D>();
        paddle.kind = BodyKind.Kinematic;
        paddle.angularVelocity = 60;
        CallLater(nameof(Pour), 0.1f, 0.08f);
    }

    void Pour()
    {
        // The 151st call makes no coin and stops the repeats, so 150 coins fall.
        if (++poured > 150) { CancelCalls(nameof(Pour)); return; }
        GameObject coin = Stage.FlatBall("coin", "yellow", new Vector2(MathF.Sin(poured) * 2, 10), 0.45f);
        coin.GetComponent<Collider2D>().bounce = 0.3f;
        coin.AddComponent<Body2D>();
    }
}
