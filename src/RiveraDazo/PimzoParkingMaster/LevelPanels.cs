namespace PimzoParkingMaster;

/// <summary>The panels around a level that is a scene of its own, called by its number. Within the client <see cref="IngameUi"/> has their place.</summary>
public abstract class LevelPanels : Component
{
    /// <summary>After the last one the first comes again.</summary>
    const string AfterLast = "41", First = "1";

    public GameObject menu, ingame, levelcomplete;
    public ParticleSystem finishparticle;
    public Color[] col;

    public override void Start()
    {
        bool isKnown = Preferences.GetInt("once") == 1;
        menu.SetActive(!isKnown);
        ingame.SetActive(isKnown);
    }

    public void TapToPlay()
    {
        menu.SetActive(false);
        ingame.SetActive(true);
        Preferences.SetInt("once", 1);
    }

    public virtual void Complete()
    {
        menu.SetActive(false);
        ingame.SetActive(false);
        levelcomplete.SetActive(true);
    }

    public void Restart() => Scenes.Load(Scenes.active.name);

    public void Next()
    {
        string next = "" + (Convert.ToInt32(Scenes.active.name) + 1);
        Scenes.Load(next == AfterLast ? First : next);
    }

    public void PrivacyPolicy() { }
}
