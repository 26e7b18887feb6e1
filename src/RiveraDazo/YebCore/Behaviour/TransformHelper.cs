namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Remembers where its object stood at first, below its parent.</summary>
public class TransformHelper : Component
{
    Vector3 _initScale, _initPosition;
    Rotation _initQuaternion;

    public override void Awake() => (_initScale, _initPosition, _initQuaternion) = (transform.localScale, transform.localPosition, transform.localRotation);

    public Vector3 GetInitScale() => _initScale;
    public Vector3 GetInitPos() => _initPosition;
    public Rotation GetInitQua() => _initQuaternion;

    /// <param name="time">Kept: the object is back at once.</param>
    public void ResetToInit(float time)
    {
        transform.SetLocalPose(_initPosition, _initQuaternion);
        transform.localScale = _initScale;
    }
}
