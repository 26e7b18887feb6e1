namespace vuskDaroRavuve.Scripts;

[Serializable]
public class SettingData : BaseData
{
    /// <summary>Kept: nothing reads it.</summary>
    public bool isOpenGyro;
    public bool isOpenSound = true;

    /// <summary>Kept: nothing reads it.</summary>
    public bool isOpenBloom = true;
    public bool isOpenShake = true;
}
