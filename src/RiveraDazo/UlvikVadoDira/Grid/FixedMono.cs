namespace RiveraDazo.UlvikVadoDira;

/// <summary>What never moves and always shows needs no memory.</summary>
public abstract class FixedMono : GridMono
{
    public override void TakeSnapshot(int index) { }
    public override void RevertSnapshot() { }
    public override void RevertSnapshotToIndex0() { }
}
