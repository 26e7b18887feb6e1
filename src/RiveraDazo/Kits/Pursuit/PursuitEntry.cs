namespace RiveraDazo.Kits.Pursuit;

/// <summary>What the games on this board do alike towards the client.</summary>
public abstract class PursuitEntry<T> : GameEntry<T> where T : class, new()
{
    public GoldAndScore originData;

    /// <summary>What a level may ask of its game.</summary>
    protected Dictionary<string, Action> btnLable;

    /// <summary>For each level the moves that it takes when nothing is wasted; set by the client.</summary>
    public string best = "";

    protected override void Load()
    {
        MoveStars.Fill();
        base.Load();
    }

    /// <summary>A police has gone.</summary>
    public void CountMove()
    {
        moves++;
        string[] all = best.Split(' ');
        if (levelId <= all.Length && int.TryParse(all[levelId - 1], out int needed)) MoveStars.Count(moves, needed);
    }

    public virtual void Success()
    {
        Log.Info("Success");
        End(true);
    }
}
