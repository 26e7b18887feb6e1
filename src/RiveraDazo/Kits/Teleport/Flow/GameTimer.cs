namespace RiveraDazo.Kits.Teleport;

/// <summary>Game time since it was made or set back.</summary>
public sealed class GameTimer
{
    float began = Clock.time;

    public float seconds => Clock.time - began;

    public void Restart() => began = Clock.time;
}
