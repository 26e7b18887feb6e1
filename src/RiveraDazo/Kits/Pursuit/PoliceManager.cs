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

    /// <summary>The chosen police shows what is in its way; without one all of them call for the finger.</summary>
    void Refuse(MovePoint point)
    {
        PlayerController chosen = polices.Find(p => p.isChoose);
        if (chosen != null) chosen.Refuse(point);
        else foreach (PlayerController police in polices) police.Call();
    }

    public virtual void MovePolice(MovePoint point)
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
