namespace DazidAzu;

/// <summary>A wall that bursts once. Its pieces fly aside and are gone, for the tiny could not get past them.</summary>
public class Bricks : Component
{
    /// <summary>Metres a second.</summary>
    const float Aside = 9, Upwards = 3, Forwards = 4;

    /// <summary>Seconds until they shrink away, and for that.</summary>
    const float Lasting = 0.7f, Shrinking = 0.4f;

    readonly List<Transform> _brickPieces = new();
    bool _isStrike;

    public override void Awake()
    {
        for (int i = 0; i < transform.childCount; i++) _brickPieces.Add(transform.GetChild(i));
    }

    public void Strick()
    {
        if (_isStrike) return;
        _isStrike = true;
        foreach ((int i, Transform piece) in _brickPieces.Index())
        {
            if (!piece.GetComponent<Body>().Exists(out Body body)) continue;
            (body.isKinematic, body.useGravity) = (false, true);
            Vector3 place = piece.localPosition;
            // Those in the middle part to both sides.
            float side = MathF.Abs(place.x) > 0.1f ? MathF.Sign(place.x) : i / 11 % 2 * 2 - 1;
            body.velocity = new Vector3(side * (Aside - MathF.Abs(place.x)), Upwards + place.y * 0.6f, -Forwards);
            body.angularVelocity = new Vector3(place.y - 3, 0, -side * 4);
            piece.TweenScale(0.01f, Shrinking).Delay(Lasting).OnStart(() => piece.GetComponent<Collider>().enabled = false).OnEnd(() => piece.gameObject.SetActive(false));
        }
    }

    public bool GetIsStrick() => _isStrike;
}
