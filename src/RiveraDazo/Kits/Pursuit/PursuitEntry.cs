namespace RiveraDazo.Kits.Pursuit;

/// <summary>What the games on this board do alike towards the client.</summary>
public abstract class PursuitEntry<T> : GameEntry<T> where T : class, new()
{
    public Action<string, string, Action<string>> NetSetter;
    public Action<string, Action<string>> NetGetter;
    public GameDataDemo originData;

    /// <summary>What a level may ask of its game.</summary>
    protected Dictionary<string, Action> btnLable;

    protected void Reopen() => Open(levelId, loader, messager);

    protected Dictionary<string, Action> Commands(Action reset) => new()
    {
        ["Open"] = Reopen,
        ["State"] = () => Log.Info(state.ToString()),
        ["Reset"] = reset,
        ["Pause"] = Pause,
        ["Fail"] = Fail,
        ["Suspend"] = Suspend,
        ["Close"] = Close,
        ["Success"] = Success,
    };

    public virtual void Success() => Finish(true, 51, "Success");
}
