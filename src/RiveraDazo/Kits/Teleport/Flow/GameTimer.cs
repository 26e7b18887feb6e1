namespace RiveraDazo.Kits.Teleport;

/// <summary>Game time since it was made or set back.</summary>
public sealed class GameTimer
{
    float began = Clock.time;

    /// <summary>A little more than has passed, so that twelve frames are a fifth of a second at any hour.</summary>
    public float seconds => Clock.time - began + 0.001f;

    public void Restart() => began = Clock.time;
}
