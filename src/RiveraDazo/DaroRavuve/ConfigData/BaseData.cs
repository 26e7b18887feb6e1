namespace vuskDaroRavuve.Scripts;

/// <summary>A record that outlives the game.</summary>
[Serializable]
public abstract class BaseData
{
    public void Save(bool isSaveNow) => DataManager.Instance.Save(this, isSaveNow);
}
