namespace ZizedOzoziru.QoppGame;

/// <summary>Measures of the battle: metres, degrees, seconds.</summary>
public static class BattleConst
{
    /// <summary>How far the camera turns aside from one edge of the picture to the other, and up and down.</summary>
    public const float CameraAngleX = 60, CameraAngleY = 30;

    /// <summary>The share of its way that it turns in a second. (The name is fixed.)</summary>
    public const float CamareSmoothFactor = 0.5f;

    public const float One_Ring = 0.3f, Two_Ring = 0.8f, Three_Ring = 1.3f, Four_Ring = 1.3f;

    /// <summary>From the hero, at the end of a walk and during it.</summary>
    public static readonly Vector3 CameraFrontOffset = new(0.21f, 4.47f, 0.6f), CameraBackOffset = new(0.21f, 4.47f, -7.5f);

    public static readonly Vector3 WeaponOffset = new(0.3f, 1.539f, -14.006f);

    /// <summary>From where the level begins.</summary>
    public static readonly Vector3 CameraOffset = new(-0.21f, 3.402f, -16.51f);

    /// <summary>One stage of the sight.</summary>
    public const float AimPerStatusTime = 0.8f;

    /// <summary>The camera's way back after a throw.</summary>
    public const float AimResetTime = 0.28f;

    /// <summary>Fields of view, at rest and at the end of a long aim.</summary>
    public const float AimStartField = 60, AimEndField = 40;

    public const float BulletSpeedRatio = 14;
    public const double Pi = 3.14159265;
}
