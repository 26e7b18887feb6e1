namespace RiveraDazo.Kits;

/// <summary>What a game knows of its player.</summary>
public interface IData
{
    void Init();
}
