namespace vuskPimzoZadiEnter;

/// <summary>What any scene of the game begins with.</summary>
public class BaseController : Component
{
    /// <summary>The object of services that there is only once.</summary>
    public GameObject donotDestroyOnLoad;

    /// <summary>What comes up during play hangs here. A hundredth as large as the world, so things on it are scaled by a hundred.</summary>
    public Transform uiTransform;
    public string sceneName = "Main";
    public Music.Type music;
    public int numofEnterScene;

    public override void Awake()
    {
        if (SharedServices.instance == null && donotDestroyOnLoad != null) Place(Copy(donotDestroyOnLoad));
        if (string.IsNullOrEmpty(sceneName)) sceneName = "Main";
    }

    public override void Start()
    {
        GamePrefs.Save();
        numofEnterScene++;
        if (SharedServices.instance != null) SharedServices.instance.OnEnterScene(sceneName);
        if (Music.instance != null) Music.instance.Play(music);
    }

    public override void OnApplicationPause(bool paused)
    {
        if (!paused) return;
        Log.Info("On Application Pause");
        GamePrefs.Save();
    }

    /// <summary>Hangs a new object among the others, where it is and as large as it is.</summary>
    public void Place(GameObject made)
    {
        made.transform.SetParent(uiTransform);
        made.transform.localScale = new Vector3(100, 100, 1);
    }
}
