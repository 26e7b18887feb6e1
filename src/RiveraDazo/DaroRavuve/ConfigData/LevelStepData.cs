namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>A row for each field that is won.</summary>
[Serializable]
public class LevelStepData : SheetRow
{
    [SheetKey, Stored] int _CheckpointId;
    [Stored] int _Crop;
    [Stored] int _Difficulty;
    [Stored] int _times;

    public int CheckpointId => _CheckpointId;
    /// <summary>What a field is worth that the player mows alone, before the efficiency.</summary>
    public int Crop => _Crop;
    public int Difficulty => _Difficulty;
    public int times => _times;
}
