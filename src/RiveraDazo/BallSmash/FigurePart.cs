namespace BallSmash;

/// <summary>A segment of a layer: it breaks under the ball, or it is a wall and stops it.</summary>
public class FigurePart : Component
{
    /// <summary>Seconds that it is still to be seen after it broke.</summary>
    const float Flight = 3;

    /// <summary>Metres from the ball to the sides and behind it, and in how many seconds a piece that starts there is gone.</summary>
    const float BeforeBall = 0.9f, Vanishing = 0.25f;

    public bool m_wall;

    /// <summary>What a wall looks like, so that nobody has to die to learn it.</summary>
    [Stored("wall")] Mesh wall;
    [Stored("spikes")] Material spikes;

    Figure layer => transform.parent.GetComponent<Figure>();

    public void SetWall()
    {
        m_wall = true;
        GetComponent<Collider>().isTrigger = false;
        var looks = GetComponent<MeshRenderer>();
        looks.sharedMesh = wall;
        looks.sharedMaterials = [looks.sharedMaterial, spikes];
    }

    public void SetColor(Color c) => GetComponent<MeshRenderer>().material.color = c;

    internal void Fly(Vector3 way, float speed)
    {
        var body = GetComponent<Body>();
        body.isKinematic = false;
        body.freeze = Freeze.None;
        body.velocity = way * speed;
        body.angularVelocity = new Vector3(Chance.Range(-600, 600), Chance.Range(-600, 600), Chance.Range(-600, 600)) * (MathF.PI / 180);
        GetComponent<Collider>().enabled = false;
        Destroy(gameObject, Flight);
        // It would fly between the player and the ball.
        if (MathF.Abs(transform.position.x) < BeforeBall && transform.position.z < BeforeBall)
            Tweens.To(() => transform.localScale, size => transform.localScale = size, Vector3.zero, Vanishing).TiedTo(gameObject);
    }

    public override void OnTriggerEnter(Collider other) => Touch(other);

    void Touch(Collider other)
    {
        var mover = other.GetComponent<BallMover>();
        var ball = other.GetComponent<Ball>();
        if (ball != null && ball.IsKilled) return;
        if (mover == null || mover.isStopped)
        {
            BornInq(other.gameObject, transform, mover, ball, Vector3.zero);
            return;
        }
        Figure broken = layer;
        // Two segments can be touched in one step.
        if (broken == null || broken.IsKilled) return;
        mover.LastKillPos = Vector3.Min(mover.LastKillPos, broken.transform.position);
        broken._TriggerEnter(transform.position);
        ball.KillCounter++;
    }

    public override void OnCollisionEnter(Collision collision)
    {
        var mover = collision.gameObject.GetComponent<BallMover>();
        if (!m_wall || mover == null || !mover.isMoved) return;
        var ball = mover.GetComponent<Ball>();
        if (ball.IsFireMode)
        {
            Touch(collision.collider);
            return;
        }
        Figure hit = layer;
        if (hit == null || hit.IsKilled) return;
        hit.ScaleEffect();
        mover.BallWall();
        BornInq(mover.GetComponentInChildren<Inq>().gameObject, transform, mover, ball, Vector3.zero);
    }

    /// <summary>Leaves a blot of the ball's colour where its emitter is; none while the ball falls.</summary>
    /// <param name="from">Carries the emitter.</param>
    /// <param name="parent">What the blot turns with.</param>
    /// <param name="mover">Not used.</param>
    /// <param name="ball">Null for the one above the emitter.</param>
    /// <param name="rotation">Degrees.</param>
    public static void BornInq(GameObject from, Transform parent, BallMover mover, Ball ball, Vector3 rotation)
    {
        if (!from.TryGetComponent(out Inq emitter)) return;
        BallMover above = from.GetComponentInParent<BallMover>();
        if (above != null && above.isMoved) return;
        if (ball == null) ball = from.GetComponentInParent<Ball>();
        // Its emitter stays behind, and the tower goes on turning below it.
        if (ball.IsKilled) return;
        GameObject blot = Copy(emitter.m_prefInq, parent);
        blot.transform.position = emitter.transform.position;
        blot.transform.localScale = Vector3.one * Chance.Range(0.4f, 0.64f);
        blot.transform.localEulerAngles = rotation + new Vector3(0, 0, Chance.Range(0f, 300f));
        blot.GetComponent<InqDot>().Build(ball.GetColor());
    }
}
