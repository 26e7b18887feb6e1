namespace RiveraDazo.Kits.Vorrik;

/// <summary>The manager of a game's progress, which the host can make lose.</summary>
public interface IForceFail
{
    void FireForceFailRun();
}
