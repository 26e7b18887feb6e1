/*
 * Moves the picture of a cell separately from the cell, through one glide that Awake must make
 * first. A revert stops the glide under way before the base goes back, and Restore then glides the
 * picture to the old place.
 */
namespace RiveraDazo.UlvikVadoDira;

/// <summary>One cell of the worm.</summary>
public partial class WormPart : GridMono
{
    /// <summary>What is seen, and follows the cell.</summary>
    public Transform rotator;
    Glide glide;

    public override void Awake() => glide = new Glide(this);

    public void RenderMoveTo(Vector2 pos, float delay, float duration) => glide.To(rotator, pos, delay, duration);
    public void RenderMoveTo(Vector2 pos, Ease ease, float delay, float duration) => glide.To(rotator, pos, delay, duration, ease);
    public void KillCo() => glide.Stop();

    public override void RevertSnapshot()
    {
        // The stop comes before the base call, so that it cannot cut off a glide begun by Restore.
        KillCo();
        base.RevertSnapshot();
    }

    public override void RevertSnapshotToIndex0()
    {
        KillCo();
        base.RevertSnapshotToIndex0();
    }

    protected override void Restore(Snapshot before)
    {
        gameObject.SetActive(before.isActive);
        RenderMoveTo(before.gridIndex, 0, 0.1f);
    }

    protected override void Vanish()
    {
        // The part leaves the list while its worm can still be found above it; true finds an
        // inactive worm too.
        GetComponentInParent<Worm>(true).partList.Remove(this);
        base.Vanish();
    }
}
