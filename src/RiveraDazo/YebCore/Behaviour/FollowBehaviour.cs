namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Keeps its distance and its difference in angles to another object. The distance does not turn with that object.</summary>
public class FollowBehaviour : Component
{
    Vector3 _followPos;

    /// <summary>Degrees.</summary>
    Vector3 _followAngle;

    [Stored] Transform _followTrans;
    bool _isFollow;

    public override void Awake()
    {
        if (_followTrans != null) SetFollowTrans(_followTrans);
    }

    public void SetFollowTrans(Transform trans)
    {
        _followTrans = trans;
        _followPos = transform.position - trans.position;
        _followAngle = transform.eulerAngles - trans.eulerAngles;
    }

    public void SetIsFollow(bool isFollow) => _isFollow = isFollow;

    public override void LateUpdate()
    {
        if (!_isFollow) return;
        transform.position = _followTrans.position + _followPos;
        transform.eulerAngles = _followTrans.eulerAngles + _followAngle;
    }
}
