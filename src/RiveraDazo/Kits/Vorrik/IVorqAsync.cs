namespace RiveraDazo.Kits.Vorrik;

/// <summary>Becomes ready some time after it was made.</summary>
public interface IVorqAsync
{
    bool isAsyncInited { get; set; }
    void SetAysncInitBool(bool bo);

    /// <summary>Calls back when it is ready; at once when it is.</summary>
    void RegisterOnAsyncInited(Action a);
}
