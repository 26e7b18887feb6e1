namespace LastPiecesEnter;

/// <summary>In the first level a hand taps on the tower, whenever no finger is down, until there was a shot.</summary>
public class AimHint : Component
{
    public GameObject hand;

    public override void Update()
    {
        bool isShown = LevelMgr.Instance.CurLevel == 1 && LastPiecesEnter.Instance.moves == 0 && Input.touchCount == 0;
        if (hand.activeSelf == isShown) return;
        hand.SetActive(isShown);
        if (!isShown) return;
        IReadOnlyList<PieceItemView> pieces = PlayerMgr.Instance.Tower.pieces;
        BattleWindow.Instance.PutAt((Rectangle)transform, pieces[pieces.Count / 2].Root.position);
    }
}
