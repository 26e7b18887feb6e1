namespace ZizedOzoziru.QoppGame;

/// <summary>A reward that jumps up, and tells where it comes down. No battle of this game gives one.</summary>
public class BattleRewardBehaviour : Component
{
    Body _rigidbody;
    CapsuleCollider _collider;
    Action<Vector3> _doneCall;

    public override void Awake()
    {
        _rigidbody = this.FindOrAdd<Body>();
        (_rigidbody.useGravity, _rigidbody.isKinematic) = (true, true);
        _collider = this.FindOrAdd<CapsuleCollider>();
        _collider.isTrigger = true;
    }

    /// <param name="jumpHeight">A force.</param>
    public void InitJumpData(float jumpHeight, Action<Vector3> doneCall)
    {
        _doneCall = doneCall;
        _rigidbody.isKinematic = false;
        _rigidbody.AddForce(Vector3.up * jumpHeight);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.gameObject.layer != (int)BattleLayer.BattleFloor) return;
        _doneCall?.Invoke(transform.position);
        InstanceManager.Recycle.RecycleTran(transform);
    }
}
