/*
 * Starts the police's move, then raises the flag on which GameManager.Update answers with the
 * thief's turn.
 */
using RiveraDazo.Kits.Pursuit;
using Board = RiveraDazo.Kits.Pursuit;

namespace DuZhuTa;

public class PoliceManager : PoliceManager<PoliceManager>
{
    protected override void Send(Board.PlayerController police, Board.MovePoint point)
    {
        police.move(point);
        GameManager.instance.isPlayerMove = true;
    }
}
