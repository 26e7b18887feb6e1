/*
 * Keeps lives and gems in static fields, which Awake loads from Preferences and fills with
 * starting values on a first run. GameEvent and LIFESAddCounter add lives through AddLife. The
 * counter also works on the timer and date loaded here, so Awake has to come before its Start.
 */
namespace DadorevUvurazEnter;

/// <summary>Lives and gems. A win gives a life; nothing takes one.</summary>
public class InitScript : Component
{
    public static InitScript Instance;
    public static int Lifes, CapOfLife = 5, Gems;
    public static float RestLifeTimer;
    public static string DateOfExit;

    public float TotalTimeForRestLifeHours, TotalTimeForRestLifeMin = 15, TotalTimeForRestLifeSec = 60;

    /// <summary>A boost is about to be used.</summary>
    public bool BoostActivated;

    public override void Awake()
    {
        Instance = this;
        // A first run reads FirstGems below, so LevelEditorBase.THIS must be set by then.
        if (LevelEditorBase.THIS == null)
            DadorevUvurazEnter.Instance.LoadRes("riveradazo/dadorevuvuraz/prefabs/leveleditorbase.prefab", asset => Copy((GameObject)asset, DadorevUvurazEnter.Instance.levelRoot).name = "LevelEditorBase");
        RestLifeTimer = Preferences.GetFloat("RestLifeTimer");
        DateOfExit = Preferences.GetText("DateOfExit");
        Gems = Preferences.GetInt("Gems");
        Lifes = Preferences.GetInt("Lifes");
        // (The key is fixed, with its missing letter.)
        if (Preferences.GetInt("Lauched") == 0)
        {
            // Replaces the values just read. The flag stored below keeps later starts from doing
            // so again.
            Lifes = CapOfLife;
            Gems = LevelEditorBase.THIS.FirstGems;
            Preferences.SetInt("Gems", Gems);
            Preferences.SetInt("Lifes", Lifes);
            Preferences.SetInt("Lauched", 1);
            Preferences.SetFloat("Music", 1);
            Preferences.SetInt("Sound", 1);
            Preferences.Save();
        }
        // Comes after the defaults, so that a first run gets volume 1.
        if (GameObject.Find("Music").Exists(out GameObject music)) music.GetComponent<SoundSource>().volume = Preferences.GetFloat("Music");
    }

    public int GetLife() => Lifes;

    public void AddLife(int n)
    {
        // At a cap of 5, a win with 5 lives leaves 5.
        Lifes = Math.Min(Lifes + n, CapOfLife);
        Preferences.SetInt("Lifes", Lifes);
        Preferences.Save();
    }
}
