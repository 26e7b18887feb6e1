namespace AttackHole;

/// <summary>What each level asks for, in its order.</summary>
public static class LevelData
{
    /// <param name="nLevelTime">Seconds of steering.</param>
    /// <param name="nLevelSize">The hole's size level at the start.</param>
    /// <param name="nBossLife">Also the score that fills the bar.</param>
    /// <param name="nWeaponCount">Kinds of weapons, 1 to 8.</param>
    /// <param name="nWeaponMaxlevel">How far the hole grows: slower beyond twice this, and no more from four times this on.</param>
    public class Levels(int nLevelID, int nLevelTime, int nLevelSize, int nBossLife, int nWeaponCount, int nWeaponMaxlevel)
    {
        public int nLevelID = nLevelID, nLevelTime = nLevelTime;

        /// <summary>Kept: nothing fills it.</summary>
        public int nLevelSpeed;

        public int nLevelSize = nLevelSize, nBossLife = nBossLife, nWeaponCount = nWeaponCount, nWeaponMaxlevel = nWeaponMaxlevel;
    }

    public static readonly List<Levels> datalist =
    [
        new(1, 25, 1, 150, 2, 2), new(2, 30, 1, 180, 3, 3), new(3, 25, 1, 200, 4, 4), new(4, 30, 1, 270, 4, 4),
        new(5, 30, 2, 500, 5, 5), new(6, 25, 2, 450, 1, 2), new(7, 30, 2, 450, 2, 3), new(8, 30, 2, 500, 3, 4),
        new(9, 30, 3, 600, 4, 5), new(10, 30, 4, 700, 5, 5), new(11, 30, 1, 1000, 6, 6), new(12, 30, 4, 750, 2, 4),
        new(13, 30, 4, 1200, 3, 4), new(14, 30, 4, 2500, 4, 6), new(15, 30, 4, 2800, 5, 6), new(16, 30, 3, 1500, 6, 5),
        new(17, 30, 2, 900, 3, 4), new(18, 30, 2, 2000, 7, 7), new(19, 30, 6, 2500, 5, 6), new(20, 30, 6, 2800, 3, 6),
        new(21, 30, 2, 800, 4, 5), new(22, 30, 2, 1000, 3, 5), new(23, 30, 3, 1800, 5, 6), new(24, 30, 2, 2000, 8, 8),
        new(25, 30, 2, 1700, 5, 6), new(26, 30, 2, 1500, 7, 7), new(27, 30, 2, 2000, 7, 7), new(28, 35, 2, 2000, 8, 7),
        new(29, 35, 2, 2000, 6, 7), new(30, 35, 2, 1200, 5, 5), new(31, 35, 5, 5000, 6, 7), new(32, 35, 2, 878, 7, 7),
        new(33, 35, 1, 800, 5, 5), new(34, 35, 1, 1100, 6, 6), new(35, 35, 2, 1800, 5, 5), new(36, 35, 2, 2000, 8, 8),
        new(37, 35, 6, 900, 1, 4), new(38, 35, 1, 810, 7, 7), new(39, 35, 2, 1300, 5, 6), new(40, 35, 2, 2500, 8, 8),
        new(41, 35, 1, 900, 5, 5), new(42, 35, 2, 1300, 2, 5), new(43, 35, 2, 1800, 5, 6), new(44, 35, 3, 2600, 6, 7),
        new(45, 35, 2, 1900, 5, 5), new(46, 35, 2, 1500, 6, 6), new(47, 40, 1, 900, 4, 4), new(48, 40, 4, 2800, 6, 6),
        new(49, 40, 2, 2500, 5, 6), new(50, 40, 2, 2500, 7, 7), new(51, 40, 2, 2800, 6, 6), new(52, 40, 2, 2500, 6, 5),
        new(53, 40, 2, 2200, 6, 6), new(54, 40, 2, 3300, 7, 7), new(55, 40, 2, 3000, 5, 7), new(56, 40, 2, 4000, 7, 7),
        new(57, 40, 1, 1890, 6, 6), new(58, 40, 1, 900, 4, 3), new(59, 40, 1, 2025, 7, 5), new(60, 40, 2, 2800, 7, 5),
        new(61, 40, 4, 2025, 4, 4), new(62, 40, 1, 2500, 6, 6), new(63, 40, 2, 3000, 7, 7), new(64, 40, 2, 4000, 8, 8),
    ];

    /// <summary>Of the level that is open.</summary>
    public static Levels GetData() => datalist[GameManager.Getinstance.levelNum - 1];
}
