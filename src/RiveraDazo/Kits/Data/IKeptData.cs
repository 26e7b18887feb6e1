namespace RiveraDazo.Kits;

/// <summary>Data that keeps itself from one run to the next.</summary>
public interface IKeptData : IData
{
    /// <summary>Whether there is something new to keep.</summary>
    bool IsDataDirty { get; }

    void Serialize();
    void Deserialize();
}
