/*
 * Contract for stored stars and scores; the map and the level grid read it to decide which levels
 * are locked.
 */
namespace ZAZIzeves.MapScripts;

/// <summary>Keeps how far the player came.</summary>
public interface IMapProgressManager
{
    int CurrentLevel { get; set; }
    int GetLastLevel();
    int LoadLevelStarsCount(int level);
    void SaveLevelStarsCount(int level, int starsCount);
    void SaveLevelStarsCount(int level, int starsCount, int score);
    void ClearLevelProgress(int level);
}
