/*
 * Keeps the player's progress and settings in memory and passes them to StoredRecord under a
 * common key. Load must run before the two fields are used. Saving happens on request through
 * Save, and for both records together on pause, quit and destruction, unless Reset has switched
 * that off.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>The records of the player, and where they are kept.</summary>
public class DataManager : SingleBhv<DataManager>
{
    const string saveKey = "xmmwvcmsujsndr";

    public PlayerData playerData;
    int _levelIndex;
    public SettingData settingData;
    public bool isNeedSaveOnQuit = true;

    /// <summary>Kept: nothing reads it.</summary>
    public int LevelIndex { get => _levelIndex; set => _levelIndex = value; }

    public override void Initial() => RemoveSurplus();

    public void Load()
    {
        playerData = Load<PlayerData>();
        settingData = Load<SettingData>();
    }

    public T Load<T>() where T : new() => StoredRecord.Load<T>(saveKey);

    public void Save(object record, bool isSaveNow) => StoredRecord.Save(saveKey, record, isSaveNow);

    public void SaveAll()
    {
        // A record that was never loaded is skipped. Both are passed with isSaveNow false, and the
        // single Preferences.Save below follows them.
        if (playerData is not null) Save(playerData, false);
        if (settingData is not null) Save(settingData, false);
        Preferences.Save();
    }

    /// <summary>For testers: forgets the player and ends the program.</summary>
    public void Reset()
    {
        Preferences.Delete(saveKey + nameof(PlayerData));
        Preferences.Delete(saveKey + nameof(SettingData));
        Preferences.Save();
        // Quitting runs the save hooks below, which would write the records still in memory back
        // over the deletion, so the flag must fall before Quit.
        isNeedSaveOnQuit = false;
        ScheduleManager.Instance.isNeedSaveOnQuit = false;
        Application.Quit();
    }

    public override void OnApplicationQuit() => SaveIfNeeded();

    public override void OnApplicationPause(bool paused)
    {
        if (paused) SaveIfNeeded();
    }

    public override void OnDestroy() => SaveIfNeeded();

    void SaveIfNeeded()
    {
        if (isNeedSaveOnQuit) SaveAll();
    }
}
