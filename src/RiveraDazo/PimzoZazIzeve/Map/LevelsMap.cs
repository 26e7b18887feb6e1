/*
 * Shows the saved progress on the map's pins and moves the player's figure between them. Awake
 * sets Instance, which MapLevel.UpdateState reads when Start refreshes the pins. Progress is saved
 * first and then drawn again through UpdateLevel. A walk goes through WaypointsMover and a jump
 * through TeleportToLevelInternal; both end in Reached, which raises the events, unless the jump
 * is quiet.
 */
using ZAZIzeves.Scripts;

namespace ZAZIzeves.MapScripts;

/// <summary>The way of levels, with the player's figure on it.</summary>
public class LevelsMap : Component
{
    public static LevelsMap Instance;

    public GameObject CharacterPrefab;
    public WaypointsMover WaypointsMover;
    public TranslationType TranslationType = TranslationType.Walk;
    public bool StarsEnabled = true, IsClickEnabled = true;
    public StarsType StarsType;
    public event Action<int> OnLevelReached;

    /// <summary>By their number.</summary>
    public readonly List<MapLevel> MapLevels = new();
    Transform character;

    static IMapProgressManager progress => GameManager.Instance._mapProgressManager;

    public override void Awake() => Instance = this;

    public override void Start()
    {
        MapLevels.AddRange(FindObjects<MapLevel>(inactiveToo: true).OrderBy(level => level.Number));
        foreach (MapLevel level in MapLevels) UpdateLevel(level);
        character = Copy(CharacterPrefab, transform).transform;
        WaypointsMover.moved = character;
        int reached = LastUnlocked();
        bool won = Preferences.GetInt("win") == 1;
        // Cleared once read, so that the walk after a win plays only once.
        Preferences.SetInt("win", 0);
        // After a win the figure comes from the level before.
        PlaceAt(won && reached > 1 ? reached - 1 : reached);
        if (won) GoToLevel(reached);
    }

    /// <summary>
    /// Reads the IsLocked that UpdateLevel sets, so Start must refresh the pins first. Gives 1 when
    /// there is no open pin.
    /// </summary>
    int LastUnlocked() => MapLevels.Where(level => !level.IsLocked).Select(level => level.Number).DefaultIfEmpty(1).Max();

    /// <summary>
    /// Level 1 is open without condition; another opens once the one before it has a star. With
    /// stars on 1 and 2 only, 3 is open and 4 is locked.
    /// </summary>
    public bool IsLevelLocked(int number) => number > 1 && progress.LoadLevelStarsCount(number - 1) == 0;

    void UpdateLevel(MapLevel level) => level.UpdateState(progress.LoadLevelStarsCount(level.Number), IsLevelLocked(level.Number));

    /// <summary>
    /// Null for a number without a pin, so PlaceAt and GoToLevel need a number that is on the map.
    /// </summary>
    MapLevel Get(int number) => MapLevels.Find(level => level.Number == number);

    /// <summary>
    /// Needs the figure, which exists only from Start on.
    /// </summary>
    void PlaceAt(int number) => character.position = Get(number).PathPivot.position;

    /// <summary>Puts the figure there at once.</summary>
    public void TeleportToLevelInternal(int number, bool isQuietly)
    {
        if (IsLevelLocked(number))
        {
            Log.Info(string.Format("Can't jump to locked level number {0}.", number));
            return;
        }
        PlaceAt(number);
        if (!isQuietly) Reached(number);
    }

    public void GoToLevel(int number)
    {
        // The jump checks the lock itself. For a walk it is checked here, and Reached waits for
        // the arrival.
        if (TranslationType == TranslationType.Teleportation) TeleportToLevelInternal(number, false);
        else if (IsLevelLocked(number)) Log.Info(string.Format("Can't go to locked level number {0}.", number));
        else WaypointsMover.Move(Get(number).PathPivot.position, () => Reached(number));
    }

    void Reached(int number)
    {
        OnLevelReached?.Invoke(number);
        Levels.Reach(this, number);
    }

    public void CompleteLevel(int number, int starsCount)
    {
        if (IsLevelLocked(number)) Log.Info(string.Format("Can't complete locked level {0}.", number));
        else if (starsCount is < 1 or > 3) Log.Info(string.Format("Can't complete level {0}. Invalid stars count {1}.", number, starsCount));
        else
        {
            progress.SaveLevelStarsCount(number, starsCount);
            // All pins, since new stars can also unlock the next level.
            foreach (MapLevel level in MapLevels) UpdateLevel(level);
        }
    }

    public void ClearAllProgress()
    {
        foreach (MapLevel level in MapLevels) progress.ClearLevelProgress(level.Number);
        foreach (MapLevel level in MapLevels) UpdateLevel(level);
        // Level 1 stays open without any stars, so the figure may stand there.
        PlaceAt(1);
    }

    public void OnLevelSelected(int number)
    {
        if (IsClickEnabled && !IsLevelLocked(number)) Levels.Select(this, number);
    }
}
