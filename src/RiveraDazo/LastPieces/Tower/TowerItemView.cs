/*
 * Keeps one view for each child of the level's tower object and passes work on to those still in
 * play. SetData takes views from the list and starts them in state Use, GetProgress moves fallen
 * ones to Pass, and ClearData puts them back to None, the state in which they can be used again.
 * So ClearData has to come before the next SetData, or the old views stay in play beside the new
 * ones.
 */
namespace LastPiecesEnter;

/// <summary>The tower of the level: all pieces, and how many of them are down.</summary>
public class TowerItemView
{
    const int FirstRow = 1000, LastFew = 3;
    static readonly Vector3 place = new(0, 2.7f, -186.4f);

    public GameObject ItemGO;
    public Transform Trans;
    public ItemViewState CurRoleState { get; set; }

    /// <summary>Used again for the next tower.</summary>
    readonly List<PieceItemView> pieceItemViewList = new();

    /// <summary>
    /// Holds views in all states, so also those that have passed or been cleared.
    /// </summary>
    public IReadOnlyList<PieceItemView> pieces => pieceItemViewList;

    /// <summary>
    /// Looked up at each use by the current level: level 3 reads row 1003.
    /// </summary>
    static RefChance row => RefChance.GetRef(LevelMgr.Instance.CurLevel + FirstRow);

    public void SetData(GameObject itemGO)
    {
        (ItemGO, Trans, CurRoleState) = (itemGO, itemGO.transform, ItemViewState.None);
        Trans.position = place;
        RefChance chance = row;
        // SetData must follow GetPiece at once, since it sets the state that stops the same view
        // from being handed out again.
        foreach (Transform piece in Trans) GetPiece().SetData(piece.gameObject, chance.Heigh, chance.PowerMul);
        LastPiecesEnter.Instance.goal = Trans.childCount;
        ItemGO.SetActive(true);
    }

    public PieceItemView GetPiece()
    {
        // A view in state Pass is not free, because its object still belongs to this tower.
        PieceItemView free = pieceItemViewList.Find(piece => piece.CurState == ItemViewState.None);
        if (free is null) pieceItemViewList.Add(free = new PieceItemView());
        return free;
    }

    public void Update()
    {
        foreach (PieceItemView piece in pieceItemViewList) piece.Update();
    }

    /// <summary>
    /// With a goal of 10, 4 reached and 2 newly fallen, reached becomes 6 and 0.6 is sent.
    /// </summary>
    public void GetProgress()
    {
        int standing = 0, passed = 0;
        foreach (PieceItemView piece in pieceItemViewList)
        {
            if (!piece.Isvalid()) continue;
            standing++;
            if (!piece.IsPass()) continue;
            // Leaving Use makes Isvalid false, so a piece is counted only once.
            piece.CurState = ItemViewState.Pass;
            passed++;
        }
        // Without this, 0 passed of 0 standing would send GameOver again.
        if (standing == 0) return;
        LastPiecesEnter game = LastPiecesEnter.Instance;
        game.reached += passed;
        if (passed == standing) Send.SendMsg(SendType.GameOver, true);
        Send.SendMsg(SendType.LevelProgressChange, game.reached / (float)game.goal);
    }

    /// <summary>So few pieces stand that a player has to hit each of them.</summary>
    public bool IsNearlyDown() => pieceItemViewList.Count(piece => piece.Isvalid()) <= LastFew;

    /// <summary>
    /// Pieces out of play don't hold this up, and an empty list counts as static.
    /// </summary>
    public bool IsPieceStatic() => pieceItemViewList.TrueForAll(piece => !piece.Isvalid() || piece.IsStatic());

    public void PieceExplosion(Vector3 point) => EachStanding(piece => piece.Explosion(point));

    public void SetPieceState(bool isKinematic) => EachStanding(piece => piece.SetState(isKinematic));

    /// <summary>
    /// The action may change a piece's state, but must not add to or remove from the list during
    /// the loop.
    /// </summary>
    void EachStanding(Action<PieceItemView> action)
    {
        foreach (PieceItemView piece in pieceItemViewList)
            if (piece.Isvalid()) action(piece);
    }

    /// <param name="chooseGO">What the aim lies on; null for nothing.</param>
    public void SetPieceMat(GameObject chooseGO)
    {
        // In other states the materials stay as they are, so this does not undo the marks of
        // ShowLeft.
        if (BattleMgr.Instance.State != BattleState.Game) return;
        foreach (PieceItemView piece in pieceItemViewList) piece.SetMat(chooseGO);
    }

    /// <summary>What still stands shines.</summary>
    public void ShowLeft() => EachStanding(piece => piece.Mark());

    public void SetRotation(float angle) => Trans.localEulerAngles += new Vector3(0, angle, 0);

    /// <summary>What lies lower is knocked down. (The name is fixed.)</summary>
    public float GetHeigh() => row.Heigh;

    public void ClearData()
    {
        foreach (PieceItemView piece in pieceItemViewList) piece.ClearData();
        if (ItemGO == null) return;
        ItemGO.SetActive(false);
        Destroy(ItemGO);
        ItemGO = null;
    }

    /// <summary>
    /// Forgets the views without destroying their objects; ClearData does that and has to run
    /// first.
    /// </summary>
    public void Clear() => pieceItemViewList.Clear();
}
