namespace LastPiecesEnter;

/// <summary>Leaves its first child where it is in the world when it is switched on, and goes there itself.</summary>
public class RegularProxy : Component
{
    Transform rootTR;

    public override void Awake() => rootTR = transform.GetChild(0);

    public override void OnEnable()
    {
        rootTR.SetParent(ObjectPool.Instance.PoolTrans, true);
        transform.position = rootTR.position;
    }
}
