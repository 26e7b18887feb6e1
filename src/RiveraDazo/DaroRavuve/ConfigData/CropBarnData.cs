namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>A row for each level of the barn.</summary>
[Serializable]
public class CropBarnData : SheetRow
{
    [SheetKey, Stored] int _GranaryId;
    [Stored] int _FoodNeeded;
    [Stored] int _ScenesId;
    [Stored] int _CropId;
    [Stored] int _CropValue;
    [Stored] string _HealthyColor;
    [Stored] string _DryColor;

    public int GranaryId => _GranaryId;
    /// <summary>Crops that fill this level.</summary>
    public int FoodNeeded => _FoodNeeded;
    /// <summary>Which land texture.</summary>
    public int ScenesId => _ScenesId;
    /// <summary>Which crop material.</summary>
    public int CropId => _CropId;
    /// <summary>Gold for each crop.</summary>
    public int CropValue => _CropValue;
    public string HealthyColor => _HealthyColor;
    public string DryColor => _DryColor;
}
