namespace AttackHole;

/// <summary>The screens: hints and banners of the steering, the curtain after it, and the buttons of the fight.</summary>
public partial class Canvasmanager : Component
{
    /// <summary>Holds the buttons of the fight: a child for each kind of weapon.</summary>
    public Transform AttackBtn;
    public GameObject Progressbar, Guide;

    /// <summary>Corners of the screen.</summary>
    public Transform Leftdown, Rightup;

    /// <summary>Its width and height, and how deep it lies.</summary>
    [NotStored] public Vector3 vecscreen;

    [NotStored] public GameObject ScalingBtn;

    /// <summary>The stick.</summary>
    public GameObject TransRocker;

    /// <summary>Holds the banner and the curtain: its children are the six below.</summary>
    public Transform Panel;
    [NotStored] public Transform PanelUp, PanelDown, TextUp, TextDown, TimeUp, Perfect;

    /// <summary>Holders of the weapons' icons: those that are shown, and all others.</summary>
    public static Transform unlockTipsShow, unlockTips;

    /// <summary>Hints of the fight.</summary>
    public static Transform finger, btnTips;

    public static Transform sizeUp, sizeUpText, LevelUpText, GuidObj;

    static GameManager game => GameManager.Getinstance;

    public override void Awake()
    {
        game.canvasmanager = this;
        ScalingBtn = transform.GetChild(0).gameObject;
        (unlockTipsShow, unlockTips) = (transform.Find("unlockTipsShow"), transform.Find("unlockTips"));
        (GuidObj, finger, btnTips) = (transform.Find("Guide"), transform.Find("Guide/finger"), transform.Find("Guide/btnTips"));
        (sizeUp, sizeUpText, LevelUpText) = (transform.Find("SizeUpPa"), transform.Find("SizeUpPa/SizeUpText"), transform.Find("LevelUpText"));
    }

    public override void Start()
    {
        Transform[] pieces = [.. Panel.Cast<Transform>()];
        foreach (Transform piece in pieces) piece.gameObject.SetActive(false);
        (PanelUp, PanelDown, TextUp, TextDown, TimeUp, Perfect) = (pieces[0], pieces[1], pieces[2], pieces[3], pieces[4], pieces[5]);
        Measure();
        ShowGuide();
    }

    void Measure()
    {
        Vector3 low = Leftdown.position, high = Rightup.position;
        vecscreen = new Vector3(high.x - low.x, high.y - low.y, low.z);
    }

    public override void Update()
    {
        if (!Rocker.bfinish) return;
        ScalingBtn.SetActive(false);
        Progressbar.SetActive(false);
        AttackBtn.gameObject.SetActive(false);
    }

    /// <summary>The first lesson is shown, and the stick waits for its end.</summary>
    public bool GuideActive() => Guide.activeInHierarchy;

    public void HideGuide() => Guide.SetActive(false);

    /// <summary>Only the first level has one.</summary>
    public void ShowGuide() => Guide.SetActive(LevelData.GetData().nLevelID == 1);

    /// <summary>For a giant who did not come far.</summary>
    public void Praise()
    {
        Perfect.gameObject.SetActive(true);
        Perfect.localScale = Vector3.zero;
        Perfect.TweenScale(1, 0.5f).Ease(Ease.BackOut);
    }

    public void HideWeapon() => AttackBtn.gameObject.SetActive(false);
}
