/*
 * Sorts the direct children of an axle as it wakes: those with a WheelCtrl become wheels, another
 * becomes the axis.
 */
namespace DrawBreak;

/// <summary>An axle with its wheels.</summary>
public class WheelMgr : Component
{
    [NotStored] public List<WheelCtrl> wheels = new();
    public Transform axis { get; private set; }
    public CharactorCtrl playerCtrl { get; private set; }

    public override void Awake()
    {
        playerCtrl = GetComponentInParent<CharactorCtrl>(inactiveToo: true);
        // Of several children without a WheelCtrl, the last is kept.
        foreach (Transform part in transform)
            if (part.TryGetComponent(out WheelCtrl wheel)) wheels.Add(wheel);
            else axis = part;
    }
}
