namespace RiveraDazo.Kits.Pursuit;

/// <summary>What the games on this board do alike towards the client.</summary>
public abstract class PursuitEntry<T> : GameEntry<T> where T : class, new()
{
    public GoldAndScore originData;

    /// <summary>What a level may ask of its game.</summary>
    protected Dictionary<string, Action> btnLable;

    public virtual void Success()
    {
        Log.Info("Success");
        End(true);
    }
}
