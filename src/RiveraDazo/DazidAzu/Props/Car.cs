namespace DazidAzu;

/// <summary>Held in its place until somebody lets it go.</summary>
public class Car : Component
{
    Body _rigidbody;

    public override void Awake() => _rigidbody = GetComponent<Body>();

    public void SetIsKinematic(bool flag) => _rigidbody.isKinematic = flag;
    public bool GetIsKinematic() => _rigidbody.isKinematic;
}
