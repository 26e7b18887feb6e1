/*
 * Carries a level's three numbers, with defaults where none are set.
 */
namespace YebClimbingTower;

public class LevelInfo : Component
{
    public int HighBlockCount = 20, BossHp = 2, ManNum = 3;
}
