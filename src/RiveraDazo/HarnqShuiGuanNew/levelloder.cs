namespace HarnqShuiGuanNew;

/// <summary>Goes on with the scene that was played last. (The name means "loader".)</summary>
public class levelloder : Component
{
    /// <summary>Scenes 1 to 30 are levels.</summary>
    internal const int Levels = 30;

    internal static int level { get => Preferences.GetInt("level", 1); set => Preferences.SetInt("level", value); }

    public override void Start()
    {
        if (level < Levels) Scenes.Load(level);
        else LoadAny();
    }

    internal static void LoadAny()
    {
        Scenes.Load(Chance.Range(1, Levels + 1));
        Log.Info(level);
    }
}
