namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>A row for each harvester that the player can own.</summary>
[Serializable]
public class PlayerCarData : SheetRow
{
    [SheetKey, Stored] int _ID;
    [Stored] string _Name;
    [Stored] int _Skin;
    [Stored] string _Condition;
    [Stored] string _ConditionType;
    [Stored] int _ConditionNum;
    [Stored] int _Speed;
    [Stored] float _Fever;
    [Stored] float _FeverSpeed;

    /// <summary>Read from <see cref="ConditionType"/> when the sheet has been loaded.</summary>
    [NotStored] public AchievementType achievementType;

    public int ID => _ID;
    public string Name => _Name;
    /// <summary>Which harvester template.</summary>
    public int Skin => _Skin;
    /// <summary>Format of the progress: {0} of {1}.</summary>
    public string Condition => _Condition;
    /// <summary>An AchievementType by name.</summary>
    public string ConditionType => _ConditionType;
    public int ConditionNum => _ConditionNum;
    /// <summary>Twentieths of a metre a second.</summary>
    public int Speed => _Speed;
    public float Fever => _Fever;
    public float FeverSpeed => _FeverSpeed;
}
