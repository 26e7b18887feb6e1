using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>A place for a squad in a boat that is being filled.</summary>
public class EmbattleSlot : Component
{
    /// <summary>Of squads beside their size on the island.</summary>
    public const float SquadScale = 0.6f;

    int mIndex;
    EmbattleBoat mBoat;
    int mSoliderID = -1;
    SoliderGroup mSoliderGroup;

    public int Index => mIndex;
    public EmbattleBoat Boat => mBoat;

    /// <summary>-1 when nobody stands here.</summary>
    public int SoliderID => mSoliderID;

    public void Init(EmbattleBoat boat, int index) => (mBoat, mIndex, mSoliderID) = (boat, index, -1);

    public void AddSoliderGroup(int soliderID)
    {
        mSoliderID = soliderID;
        mSoliderGroup = SoliderGroup.GetForSetUp(soliderID, transform.parent);
        mSoliderGroup.transform.SetLocalPose(transform.localPosition, Rotation.Euler(0, 180, 0));
        mSoliderGroup.transform.localScale = Vector3.one * SquadScale;
    }

    public void RemoveSoliderGroup()
    {
        if (mSoliderGroup == null) return;
        mSoliderID = -1;
        mSoliderGroup.OnRecycle();
        mSoliderGroup = null;
    }
}
