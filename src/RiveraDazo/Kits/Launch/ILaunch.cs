namespace RiveraDazo.Kits.Launch;

/// <summary>Starts a game's managers, and ends them when the client closes it.</summary>
public interface ILaunch
{
    void Clear();
}
