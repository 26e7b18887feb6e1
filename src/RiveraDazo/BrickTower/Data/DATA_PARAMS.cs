namespace BrickTower;

public static class DATA_PARAMS
{
    /// <summary>Of bots, in metres a second.</summary>
    public static float characterSpeed = 3;

    /// <remarks>Kept: not read. The level table says how much bots bear.</remarks>
    public static int enemyMaxHealth = 100;

    /// <summary>(The spelling is fixed.)</summary>
    public static int playerMaxHealht = 100;

    /// <summary>Seconds until a growing tower shows its next body.</summary>
    public static float criticalTowerChangeTime = 0.1f;
    public static Vector3 brickScale = new(0.2f, 0.2f, 0.2f);

    /// <summary>The height at which bricks lie on the ground.</summary>
    public static float brickSizeY;

    /// <summary>From brick to brick in a stack.</summary>
    public static float brickThickness = brickScale.y * 0.3f;
    public static Vector3 inHandEulerAngle = new(0, 80, 0);

    /// <summary>Half the size of the box in which arrows hit.</summary>
    public static Vector3 characterBodyRadius = new(0.3f, 0.8f, 0.3f);
    public static float characterFootRadius = 0.3f;
    public static int bricksPoolMaxNum = 400;

    /// <remarks>Kept: not read. Where the farthest character starts, there the bricks end.</remarks>
    public static float brickAreaSize = 10;
    public static Vector3 camRelaivePosToPlayer = new(-5.5f, 1, -5);
}
