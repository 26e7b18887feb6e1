/*
 * Builds the levels from LevelSet.rows; level n stands at index n - 1.
 */
namespace ZirovUdaravuriru;

public static class GameData
{
    public static readonly Level[] levelList = LevelSet.rows.Select((row, i) => new Level { levelId = i + 1, totalTime = row[0], floorIndex = row[1] }).ToArray();
}
