using RiveraDazo.Kits.Pursuit;
using Board = RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

public class PoliceManager : PoliceManager<PoliceManager>
{
    /// <summary>Of a police that is not chosen.</summary>
    [NotStored] public Vector3 scale;

    protected override void Send(Board.PlayerController police, Board.MovePoint point)
    {
        if (Guide.Instance != null) Guide.Instance.CheckHide();
        ChessManager chess = ChessManager.Instance;
        chess.CheckLeaveLight(police);
        police.move(point);
        WexloUrgentPursuitEnter.Instance.CountMove();
        chess.CheckInLight(police);
        chess.isPlayerMove = true;
    }

    /// <summary>Whether any police has somewhere to go.</summary>
    public bool CheckAllPoliceCanMove()
    {
        bool can = false;
        foreach (Board.PlayerController police in polices)
        {
            if (!ChessManager.Instance.isInLight(police)) police.NowPoint.GetCanMovePoint();
            if (can = police.NowPoint.canMovePointList.Count > 0) break;
        }
        ClearAllChoose();
        return can;
    }

    /// <summary>Puts them on their points. They look alike in both parts of the town.</summary>
    public void ChangeSprite(int style)
    {
        foreach (Board.PlayerController police in polices) ChessManager.Place(police);
        if (polices.Count > 0) scale = polices[0].transform.localScale;
    }
}
