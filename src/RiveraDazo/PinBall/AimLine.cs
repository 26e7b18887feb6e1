namespace PinBall;

/// <summary>Dots along the way that the player's balls will take, up to the second thing that turns them. While a volley still flies they are small, and show where the finger aims the next one.</summary>
public class AimLine : Component
{
    /// <summary>Of a ball: one that only grazes a bumper is turned, too.</summary>
    const float Radius = 0.24f;

    readonly RayHit[] hits = new RayHit[32];
    Player side;

    /// <summary>How far along the line each dot lies.</summary>
    float[] places;

    public override void Awake()
    {
        side = GetComponentInParent<Player>();
        places = [.. transform.Cast<Transform>().Select(dot => dot.localPosition.y)];
    }

    public override void LateUpdate()
    {
        GameManager match = GameManager.Instance;
        bool isLoaded = !match.CurMap.IsShootingBall;
        transform.localScale = Vector3.one * (isLoaded ? 1 : 0.6f);

        Vector3 from = transform.position, way = side.Aim;
        float first = Free(from, way, null, out RayHit turn), second = 0;
        Vector3 corner = from + way * first, onwards = new(-way.x, way.y, way.z);
        // What hits a bumper's end slides along it, nobody knows how.
        if (turn.collider != null && Math.Abs(turn.normal.x) > 0.5f) second = Free(corner, onwards, turn.collider, out _);

        for (int i = 0; i < places.Length; i++)
        {
            Transform dot = transform.GetChild(i);
            float left = places[i] - first;
            dot.gameObject.SetActive(match.State != GameState.End && (isLoaded || match.isAiming) && left < second);
            dot.position = left < 0 ? from + way * places[i] : corner + onwards * left;
        }
    }

    /// <summary>How far a ball flies until a wall or a bumper turns it.</summary>
    float Free(Vector3 from, Vector3 way, Collider last, out RayHit turn)
    {
        int count = Physics.SweepAll(Probe.Sphere(from, Radius), way, hits, layers: 1 | 1 << LayerDefine.LAYER_FLAP | 1 << LayerDefine.LAYER_OBSTACLE);
        turn = hits.Take(count).FirstOrDefault(hit => hit.collider != last && (hit.gameObject.layer != 0 || hit.gameObject.TryGetComponent(out Baffle _)));
        return turn.collider == null ? float.PositiveInfinity : turn.distance;
    }
}
