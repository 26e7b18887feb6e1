namespace AttackHole;

/// <summary>Around the hole: its arrow points to the nearest thing that falls already, while none is in the picture.</summary>
public class Compass : Component
{
    public SpriteRenderer arrow;

    /// <summary>Frames from one look around to the next.</summary>
    const int Pause = 6;

    /// <summary>Shares of the picture that do not count: at all edges, and at the upper one, where the bars are.</summary>
    const float Edge = 0.04f, Top = 0.12f;

    static GameManager game => GameManager.Getinstance;

    public override void LateUpdate()
    {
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
            if (seen.z > 0 && seen.x is > Edge and < 1 - Edge && seen.y is > Edge and < 1 - Top) return Vector3.zero;
            Vector3 off = thing.position - transform.position;
            if (off.magnitude >= least) continue;
            (least, way) = (off.magnitude, new Vector3(off.x, 0, off.z));
        }
        return way;
    }
}
