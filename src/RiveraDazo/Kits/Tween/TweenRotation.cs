/*
 * Gives PlaceTween the local Euler angles to lead and picks the first side in Start.
 */
namespace RiveraDazo.Kits.Tweening;

/// <summary>The local rotation, in degrees.</summary>
public class TweenRotation : PlaceTween
{
    public bool startState = true;

    public Transform Trans => transform;
    public Vector3 OriginRot => first;

    protected override Vector3 current { get => transform.localEulerAngles; set => transform.localEulerAngles = value; }
    /// <summary>
    /// A tween that ends leaves state as it was last set.
    /// </summary>
    protected override bool endSetsState => false;

    public override void Start() => ForceSetState(startState);
}
