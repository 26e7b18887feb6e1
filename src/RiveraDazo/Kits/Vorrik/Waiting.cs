namespace RiveraDazo.Kits.Vorrik;

/// <summary>Calls that wait for something to be ready.</summary>
sealed class Waiting
{
    Action calls;

    public void Add(Action call) => calls += call;

    /// <summary>Taken out first: a call that adds another must not make the others run again.</summary>
    public void Run()
    {
        Action now = calls;
        calls = null;
        Guard.Each(now);
    }
}
