/*
 * Hands the world camera's transform to the shared base, and sets it before the base's Start runs.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>A layer of the sea.</summary>
public class ScrollBackground : Kits.Vorrik.ScrollBackground
{
    Transform camTran;

    protected override Transform followed => camTran;

    public override void Start()
    {
        camTran = Managers.cameras.mainCam.transform;
        base.Start();
    }
}
