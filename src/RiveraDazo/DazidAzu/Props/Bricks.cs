namespace DazidAzu;

/// <summary>A wall that falls once.</summary>
public class Bricks : Component
{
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
        foreach (Transform piece in _brickPieces)
            if (piece.GetComponent<Body>().Exists(out Body body)) (body.isKinematic, body.useGravity) = (false, true);
    }

    public bool GetIsStrick() => _isStrike;
}
