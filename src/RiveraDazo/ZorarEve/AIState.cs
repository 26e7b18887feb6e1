namespace ZorarEve;

public enum AIState
{
    /// <summary>Until the teams stand.</summary>
    FillTower,

    /// <summary>Hunts the player for good.</summary>
    FindPlayer,

    /// <summary>Chooses a rival team.</summary>
    FindTargetTeam,

    /// <summary>On the way to its base.</summary>
    GoToTargetTeam,

    /// <summary>After something that came near.</summary>
    GoToTargetEnemy,
    Die,
}
