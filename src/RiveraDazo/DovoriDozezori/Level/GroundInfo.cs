namespace DovoriDozezoriEnter;

/// <summary>The ground of a board, with its doors.</summary>
public class GroundInfo : Component
{
    public static GroundInfo instance;

    /// <summary>The same courtyard in several seasons.</summary>
    public List<GameObject> groundList = new();

    /// <summary>By kinds of ground, as the colours behind it.</summary>
    public List<DoorInfo> doorInfoList = new();
    public int groundTpye;
    public ParticleSystem glowLines;
    public ColorInfo colorInfo;
    public List<GameObject> lightList = new();
    public List<Color> cameraColor = new();
    public List<GameObject> nowLvList = new();

    public override void Awake() => instance = this;

    public void Init(int groundTpye)
    {
        this.groundTpye = groundTpye;
        PlayerControl.instance.mCamera.backgroundColor = cameraColor[groundTpye];
    }

    /// <summary>The seasons share a scene's levels between them, in their order.</summary>
    public void ShowSeason(int level)
    {
        for (int i = 0; i < groundList.Count; i++) groundList[i].SetActive(i == (level - 1) % MainNewLayer.Levels * groundList.Count / MainNewLayer.Levels);
    }

    /// <param name="init">Shut, for a new board.</param>
    public void OpenDoor(bool init)
    {
        foreach (OpenDoor door in doorInfoList[groundTpye].openDoorList)
            if (init) door.Init();
            else door.OpenDoorIng();
    }

    public void ShowHideGlowLines(bool show)
    {
        glowLines.gameObject.SetActive(show);
        if (show) glowLines.Play();
    }

    public void OpenDoorInit() { }
}
