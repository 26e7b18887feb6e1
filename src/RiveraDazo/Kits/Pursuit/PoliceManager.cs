namespace RiveraDazo.Kits.Pursuit;

/// <summary>All police of a level; one of them can be chosen.</summary>
public abstract class PoliceManager<T> : SingletonMono<T> where T : PoliceManager<T>
{
    public List<PlayerController> polices = new();

    /// <summary>The police has gone, and the thief's turn comes.</summary>
    protected abstract void Send(PlayerController police, MovePoint point);

    void ClearChoice()
    {
        foreach (PlayerController police in polices)
            if (police.isChoose) police.Choose(false);
    }

    public void ChangeChoose(PlayerController police)
    {
        ClearChoice();
        police.Choose(true);
    }

    public void ClearAllChoose()
    {
        ClearChoice();
        foreach (PlayerController police in polices) police.NowPoint.canMovePointList.Clear();
    }

    /// <summary>Shows what is in the way, and that a police must be touched first.</summary>
    void Refuse(MovePoint point)
    {
        PlayerController chosen = polices.Find(p => p.isChoose), there = polices.Find(p => p.NowPoint == point);
        if (there != null && (there != chosen || point.canMovePointList.Count > 0))
        {
            // He is touched at his feet, or where he is about to arrive.
            there.Press();
            return;
        }
        if (chosen == null) foreach (PlayerController police in polices) police.Call();
        if (chosen == null && point.isEnpty) point.Pop();
        else (chosen != null ? chosen : polices[0]).Refuse(point);
    }

    public void MovePolice(MovePoint point)
    {
        PlayerController chosen = polices.Find(p => p.isChoose && p.NowPoint.canMovePointList.Contains(point));
        if (chosen == null)
        {
            Refuse(point);
            return;
        }
        ClearAllChoose();
        Send(chosen, point);
    }
}
