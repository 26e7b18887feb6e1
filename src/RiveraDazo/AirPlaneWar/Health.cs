namespace AirPlaneVaz;

/// <summary>The one rule for the plane and for the number on the screen, so that the plane bursts when the number is 0.</summary>
public static class Health
{
    /// <summary>What is left once the plane has touched something.</summary>
    public static int After(int health, string tag) => tag switch
    {
        Tags.HealthItem => health + 1,
        Tags.EnemyBullet => health - 1,
        Tags.Enemy => health - 2,
        Tags.Boss => 0,
        _ => health,
    };

    public static bool Hurts(string tag) => After(1, tag) < 1;
}
