namespace RiveraDazo.Kits.Vorrik;

/// <summary>A component that becomes ready some time after it was made.</summary>
public abstract class VorqMonoAsync<C> : VorqMono<C>, IVorqAsync where C : ICopy
{
    readonly Waiting onAsyncInited = new();

    public bool isAsyncInited { get; set; }

    public virtual void SetAysncInitBool(bool bo)
    {
        isAsyncInited = bo;
        if (bo) onAsyncInited.Run();
    }

    public virtual void RegisterOnAsyncInited(Action a)
    {
        onAsyncInited.Add(a);
        if (isAsyncInited) onAsyncInited.Run();
    }
}
