namespace RiveraDazo.Kits;

/// <summary>A table that a game keeps in its registry.</summary>
public interface IStatic
{
    /// <summary>Builds what look-ups need.</summary>
    void Parse();
}
