namespace ZivaraRurizuMiniGame;

/// <summary>Each level is a file of its own.</summary>
public class LevelsManager : RiveraDazo.Kits.ZivaraRurizu.LevelsManager
{
    /// <summary>Asked for last. In the first one a finger leads.</summary>
    [NotStored] public int levelId;
    [NotStored] public PlaceParent _placeParent;

    public override string _saveLevelDirectory => "/RiveraDazo/ZivaraRurizu/Game/Art/Levels/";

    public override void Load(int level, Action finish) => LoadLevel(level);

    public void LoadLevel(int level)
    {
        string path = "riveradazo/zivararurizu/game/art/levels/level" + level + ".json";
        Log.Info("LoadSaveLevel: " + path);
        levelId = level;
        ZivaraRurizuEnter.Instance.Loader(path, asset =>
        {
            if (_placeParent != null) _placeParent.guid = 0;
            Build(Parse(level, asset as TextAsset));
        });
    }
}
