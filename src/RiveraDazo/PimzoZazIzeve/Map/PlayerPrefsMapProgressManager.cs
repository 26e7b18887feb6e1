/*
 * Keeps stars and scores in Preferences under a key for each level. GetLastLevel counts up from
 * tempsaveCounter while levels have stars, and CurrentLevel falls back on it until a level is set.
 */
namespace ZAZIzeves.MapScripts;

public class PlayerPrefsMapProgressManager : IMapProgressManager
{
    const string LastLevel = "LastLevel";

    /// <summary>0 before anybody asked.</summary>
    public int currentLevel;

    /// <summary>All levels before this one have stars.</summary>
    public int tempsaveCounter;

    public int CurrentLevel
    {
        // 0 stands for unset, so setting 0 makes the next read search again.
        get => currentLevel == 0 ? currentLevel = GetLastLevel() : currentLevel;
        set => currentLevel = value;
    }

    /// <summary>The first level without stars.</summary>
    public int GetLastLevel()
    {
        while (LoadLevelStarsCount(tempsaveCounter) > 0) tempsaveCounter++;
        return tempsaveCounter;
    }

    /// <summary>
    /// Level 7 gives Level.007.StarsCount. Another format would no longer find the progress already
    /// saved.
    /// </summary>
    public string GetLevelKey(int level) => $"Level.{level:000}.StarsCount";
    public string GetScoreKey(int level) => $"Level.{level:000}.Score";

    /// <summary>
    /// Level 0 counts as done, so that the search, which starts at 0, gets on to level 1.
    /// </summary>
    public int LoadLevelStarsCount(int level) => level == 0 ? 1 : Preferences.GetInt(GetLevelKey(level));

    public void SaveLevelStarsCount(int level, int starsCount)
    {
        // Kept: a worse result replaces a better one.
        Preferences.SetInt(GetLevelKey(level), starsCount);
        // Only rises: saving level 3 after level 5 leaves 5.
        if (Preferences.GetInt(LastLevel) < level) Preferences.SetInt(LastLevel, level);
        Preferences.Save();
    }

    public void SaveLevelStarsCount(int level, int starsCount, int score)
    {
        // Written first, because the call below also does the Save.
        Preferences.SetInt(GetScoreKey(level), score);
        SaveLevelStarsCount(level, starsCount);
    }

    public void ClearLevelProgress(int level) => Preferences.Delete(GetLevelKey(level));

    public void OpenAllLevels()
    {
        for (int level = 1; level <= 999; level++) SaveLevelStarsCount(level, 3);
    }
}
