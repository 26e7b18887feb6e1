/*
 * Finds a level's text, builds the level, and then has HangerManager wait for the dolls before
 * finish is called. On the way the hanger's ID sets gameType, which decides where ropes go and
 * whether dolls hold them.
 */
using RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuDollMiniGame;

/// <summary>The levels lie in the template, as texts called "Level1" and so on.</summary>
public class LevelsManager : RiveraDazo.Kits.ZivaraRurizu.LevelsManager
{
    const int DollHanger = 2;

    public static GameType gameType;

    public List<TextAsset> configs = new();

    public override string _saveLevelDirectory => "/RiveraDazo/ZivaraRurizuDoll/Game/Art/Levels/";

    internal static void SetType(int hanger) => gameType = hanger == DollHanger ? GameType.Doll : GameType.Simple;

    public override void Load(int level, Action finish) => LoadLevel(level, finish);

    public void LoadLevel(int level, Action finish)
    {
        string name = "Level" + level;
        // Case does not matter: "level3" serves as well as "Level3".
        Build(Parse(level, configs.Find(text => string.Equals(text.name, name, StringComparison.OrdinalIgnoreCase))), () => ((HangerManager)HangerManager.instance).Refresh(finish));
    }

    public override void LoadHanger(Level level)
    {
        // Must come before the base call, since what is built from there on reads gameType. A
        // level without a hanger keeps the type set before.
        if (level._levelHanger is { } hanger) SetType(hanger.ID);
        base.LoadHanger(level);
    }

    protected override Vector3 PlaceOf(RiveraDazo.Kits.ZivaraRurizu.Lock locker)
    {
        Log.Info("inscene" + locker.transform.position);
        return base.PlaceOf(locker);
    }
}
