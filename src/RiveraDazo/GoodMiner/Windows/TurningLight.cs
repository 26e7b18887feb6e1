namespace GoodMiner;

/// <summary>The light behind what the player has got.</summary>
static class TurningLight
{
    /// <summary>Of one turn.</summary>
    const float Seconds = 8;

    /// <summary>It turns until it is stopped, or its object ends.</summary>
    public static Tween Turn(Transform light) => light.TweenLocalRotation(new Vector3(0, 0, 360), Seconds, Turning.AllTurns).Ease(Ease.Linear).Loop(-1);
}
