/*
 * Sets up two tests of long joint chains. Start welds the beam piece by piece, holds the ball
 * above it and has Drop release it after two seconds. LayRope works in 2D physics: it hinges
 * pieces along a spline, from one motor wheel to the other.
 */
namespace Gallery;

/// <summary>
/// A beam of twenty welded pieces sticks out of a wall until a heavy ball breaks it. Below, two wheels reel in a rope of
/// eighty pieces that lies around pegs.
/// </summary>
public sealed class StiffChains : Demo
{
    const int RopeLayer = 16;
    const float Piece = 0.2f, Rim = 0.5f;

    public readonly List<Body> beam = new();
    public readonly List<HingeJoint2D> rope = new();
    Body ball;

    public override void Start()
    {
        Stage.Light(new Vector3(0, 1, -23), new Vector3(0, 1, 0));
        Stage.Box("wall", "slate", new Vector3(-6, 5, 0), new Vector3(1, 2, 2));
        Body before = null;
        for (int i = 0; i < 20; i++)
        {
            Body piece = Stage.Box("piece", i % 2 == 0 ? "orange" : "yellow", new Vector3(-5.3f + i * 0.4f, 5, 0), new Vector3(0.4f, 0.3f, 0.5f)).AddComponent<Body>();
            var weld = piece.gameObject.AddComponent<FixedJoint>();
            // Null for the first piece, which welds it to the world at the wall's face, x -5.5;
            // later pieces hold on to the one before.
            weld.connectedBody = before;
            weld.breakTorque = 900;
            beam.Add(before = piece);
        }
        // Hangs right above piece 17, as -5.3 + 17 * 0.4 = 1.5, and is kinematic so that it waits
        // for Drop.
        ball = Stage.Ball("ball", "red", new Vector3(1.5f, 7, 0), 1).AddComponent<Body>();
        (ball.mass, ball.isKinematic) = (15, true);
        CallLater(nameof(Drop), 2);
        LayRope();
    }

    void Drop() => ball.isKinematic = false;

    void LayRope()
    {
        // Neighbours overlap at their hinges and would push each other apart if pieces of the rope
        // could collide.
        Physics2D.SetLayersTouch(RopeLayer, RopeLayer, false);
        for (int i = 0; i < 5; i++) Stage.FlatBall("peg", "violet", new Vector2(i * 1.6f - 3.2f, i % 2 * 0.8f - 0.4f), 0.7f);

        // The line runs above the low pegs and below the high ones: at x -3.2 the peg is at -0.4
        // and the rope at 1.5. Its ends lie at Rim, the wheel's radius 0.45 plus half a piece's
        // thickness.
        var points = new SplineLine([.. Enumerable.Range(0, 7).Select(i => new Vector3(i * 1.6f - 4.8f, i is 0 or 6 ? Rim : i % 2 * 3 - 1.5f))]);
        int pieces = (int)(points.length / Piece);
        Body2D before = Wheel(-4.8f, 120);
        Vector2 from = points.PointAt(0);
        for (int i = 1; i <= pieces; i++)
        {
            Vector2 to = points.PointAt((float)i / pieces);
            GameObject piece = Stage.FlatBox("piece", "green", (from + to) / 2, new Vector2(Piece, 0.1f));
            piece.layer = RopeLayer;
            piece.transform.eulerAngles = new Vector3(0, 0, MathF.Atan2(to.y - from.y, to.x - from.x) * Maths.ToDegrees);
            rope.Add(piece.AddComponent<HingeJoint2D>());
            (rope[^1].connectedBody, rope[^1].anchor, rope[^1].body.mass) = (before, new Vector2(-0.5f, 0), 0.1f);
            (before, from) = (rope[^1].body, to);
        }
        // The last piece gets a second hinge, at its right end, so the list holds one more hinge
        // than there are pieces.
        rope.Add(before.gameObject.AddComponent<HingeJoint2D>());
        (rope[^1].connectedBody, rope[^1].anchor) = (Wheel(4.8f, -120), new Vector2(0.5f, 0));
    }

    /// <summary>
    /// The hinge has no connected body, so the wheel turns about a fixed point. The two speeds have
    /// opposite signs because the rope leaves the wheels towards each other.
    /// </summary>
    static Body2D Wheel(float x, float speed)
    {
        var axle = Stage.FlatBall("wheel", "teal", new Vector2(x, 0), Rim * 2 - 0.1f).AddComponent<HingeJoint2D>();
        (axle.useMotor, axle.motorSpeed, axle.motorForce) = (true, speed, 60);
        return axle.body;
    }
}
