namespace PinBall;

/// <summary>A side wall: it turns balls back onto the board, and its colour shows how far the plate has come.</summary>
public class Baffle : Component
{
    const string Clip = "_Clip";

    /// <summary>Lengths from the middle to the end of the board.</summary>
    const float Whole = 2.6f;

    public PlayerType _playerType;
    public Vector3 mStartPoint, mEndPoint;
    Material _colorMaterial;
    float _maxClip, _totalDistance;
    Transform _pushPlate;
    Vector3 _startPos;

    public override void Awake()
    {
        _colorMaterial = GetComponent<MeshRenderer>().material;
        _maxClip = _colorMaterial.GetFloat(Clip);
        _startPos = transform.TransformPoint(mStartPoint);
        _totalDistance = Math.Abs(_startPos.z - transform.TransformPoint(mEndPoint).z);
    }

    public override void Start()
    {
        _pushPlate = GameManager.Instance.CurMap.PushPlate;
        Init();
    }

    public void Init() => _colorMaterial.SetFloat(Clip, _maxClip);

    public float GetCurrentClip()
    {
        float clip = _colorMaterial.GetFloat(Clip) + (_playerType == PlayerType.Ai ? Clock.fixedDeltaTime : -Clock.fixedDeltaTime);
        return Math.Abs(clip) > Math.Abs(_maxClip) ? -_maxClip : clip;
    }

    public override void LateUpdate()
    {
        // The plate still moves after the last push.
        if (GameManager.Instance.State == GameState.Idle) return;
        float way = _pushPlate.position.z - _startPos.z;
        bool isOwn = _playerType == PlayerType.Ai ? way > 0 : way < 0;
        float share = isOwn ? way / _totalDistance : 0;
        // Over the line all of the board becomes the winner's.
        if (Math.Abs(share) > 1) share = Maths.MoveTowards(_colorMaterial.GetFloat(Clip) - _maxClip, Math.Sign(way) * Whole, Clock.deltaTime * 4);
        _colorMaterial.SetFloat(Clip, _maxClip + share);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.gameObject.layer != LayerDefine.LAYER_BALL) return;
        var ball = other.GetComponent<Ball>();
        Vector3 way = ball.Velocity.normalized;
        bool isLeftOfIt = other.transform.position.x < transform.position.x;
        // Where two walls meet a ball enters both: the second must not send it out again.
        if (isLeftOfIt ? way.x <= 0 : way.x >= 0) return;
        Vector3 inward = isLeftOfIt ? Vector3.left : Vector3.right;
        way = Vector3.Reflect(way, inward);
        // Neither straight across the board nearly for ever, nor along the wall. Each side's balls turn inwards and onwards:
        // the other turn would send half of them through the wall.
        float angle = Vector3.Angle(way, inward), turn = isLeftOfIt == (ball.Player.playerType == PlayerType.Real) ? 45 : -45;
        if (angle < 10) way = Rotation.AngleAxis(turn, Vector3.up) * way;
        else if (angle is > 85 and < 100) way = Rotation.AngleAxis(-turn, Vector3.up) * way;
        ball.OnShoot(way.normalized);
    }
}
