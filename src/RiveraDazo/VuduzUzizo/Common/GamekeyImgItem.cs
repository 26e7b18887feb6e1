namespace vuskVuduzUzizo.Scripts;

[Serializable]
public class GamekeyImgItem
{
    /// <summary>A build of the app, or "all".</summary>
    public string gamekey;
    public Sprite sprite;
}
