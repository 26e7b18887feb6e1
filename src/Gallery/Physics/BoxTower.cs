/*
 * Builds a tower of 54 boxes and a ball, then lets two delayed calls do the rest: Throw after 1.5
 * seconds and Blast after 5. Both rely on the bodies that Start has stored.
 */
namespace Gallery;

/// <summary>A tower stands still, a heavy ball knocks it down, and then the rest is blown up.</summary>
public sealed class BoxTower : Demo
{
    public Body ball { get; private set; }
    public Body[] boxes { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(-7, 7, -13), new Vector3(0, 2.5f, 0));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        string[] colors = ["red", "orange", "yellow", "green", "sky", "violet"];
        boxes = new Body[54];
        for (int i = 0; i < boxes.Length; i++)
        {
            // Nine boxes to a level, six levels, one colour each: box 31 is on level 3 at (0, 3.5,
            // 0).
            int level = i / 9;
            var at = new Vector3(i % 3 - 1, 0.5f + level, i / 3 % 3 - 1);
            boxes[i] = Stage.Box("box " + i, colors[level], at, Vector3.one).AddComponent<Body>();
        }
        ball = Stage.Ball("ball", "ink", new Vector3(-9, 4, 0), 1.6f).AddComponent<Body>();
        ball.mass = 12;
        ball.continuous = true;
        // Holds the ball in the air until Throw makes it dynamic and only then gives it speed.
        ball.isKinematic = true;
        CallLater(nameof(Throw), 1.5f);
        CallLater(nameof(Blast), 5);
    }

    void Throw()
    {
        ball.isKinematic = false;
        ball.velocity = new Vector3(16, 2, 0);
    }

    void Blast()
    {
        foreach (Body box in boxes) box.Explode(14, Vector3.zero, 9, lift: 2, ForceMode.VelocityChange);
    }
}
