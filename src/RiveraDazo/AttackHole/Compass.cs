namespace AttackHole;

/// <summary>Around the hole: its arrow points to the nearest thing that falls already, as soon as none is left around the middle of the picture.</summary>
public class Compass : Component
{
    public SpriteRenderer arrow;

    /// <summary>Frames from one look around to the next.</summary>
    const int Pause = 6;

    /// <summary>Shares of the picture that do not count, at the sides, below and above: the hole is quick, and would be on bare floor before it turns.</summary>
    const float Side = 0.14f, Bottom = 0.2f, Top = 0.2f;

    /// <summary>The arrow swells and shrinks by this share, so many times in a second.</summary>
    const float Pulse = 0.15f, Beat = 1.5f;

    static GameManager game => GameManager.Getinstance;

    public override void LateUpdate()
    {
        arrow.transform.localScale = Vector3.one * (1 + Pulse * MathF.Sin(Clock.time * Beat * MathF.Tau));
        if (Clock.frameCount % Pause != 0) return;
        Vector3 way = game.playerMove.StartMove ? Way() : Vector3.zero;
        arrow.enabled = way != Vector3.zero;
        if (arrow.enabled) transform.localRotation = Rotation.LookRotation(way);
    }

    /// <summary>To the nearest thing to swallow; zero while there is one in sight, or none at all.</summary>
    Vector3 Way()
    {
        Vector3 way = Vector3.zero;
        float least = float.MaxValue;
        foreach (Transform thing in game.levelManager.transform.GetChild(1))
        {
            if (!thing.gameObject.activeSelf || !game.getDown.BOnTag(thing)) continue;
            Vector3 seen = game.cameraChange._camera.WorldToViewportPoint(thing.position);
            if (seen.z > 0 && seen.x is > Side and < 1 - Side && seen.y is > Bottom and < 1 - Top) return Vector3.zero;
            Vector3 off = thing.position - transform.position;
            if (off.magnitude >= least) continue;
            (least, way) = (off.magnitude, new Vector3(off.x, 0, off.z));
        }
        return way;
    }
}
