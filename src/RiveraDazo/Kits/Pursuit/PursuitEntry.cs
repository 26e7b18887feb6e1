namespace RiveraDazo.Kits.Pursuit;

/// <summary>What the games on this board do alike towards the client.</summary>
public abstract class PursuitEntry<T> : GameEntry<T> where T : class, new()
{
    public GoldAndScore originData;

    /// <summary>For each level the moves that it takes when nothing is wasted; set by the client.</summary>
    public string best = "";

    /// <summary>What a level may ask of its game.</summary>
    protected Dictionary<string, Action> btnLable;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Stars.Fill();
        base.Open(levelId, loader, messager);
    }

    /// <summary>A police has gone.</summary>
    public void CountMove()
    {
        moves++;
        string[] all = best.Split(' ');
        if (levelId <= all.Length && int.TryParse(all[levelId - 1], out int needed)) Stars.Count(moves, needed);
    }

    public virtual void Success()
    {
        Log.Info("Success");
        End(true);
    }
}
