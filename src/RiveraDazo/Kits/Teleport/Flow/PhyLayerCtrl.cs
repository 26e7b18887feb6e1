namespace RiveraDazo.Kits.Teleport;

/// <summary>The light fall of these games, for templates that are tried without their entry.</summary>
public class PhyLayerCtrl : Component
{
    /// <summary>Metres a second, each second.</summary>
    internal static readonly Vector3 gravity = new(0, -2, 0);

    [NotStored] public Vector3 orgGravity;

    public override void Awake()
    {
        Layer.Part(true);
        orgGravity = Physics.gravity;
        Physics.gravity = gravity;
    }

    public override void OnDestroy() => Physics.gravity = orgGravity;
}
