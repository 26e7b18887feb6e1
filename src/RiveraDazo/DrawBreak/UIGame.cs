namespace DrawBreak;

/// <summary>The screen of the race: its pages, counters and buttons.</summary>
[ClassOrder(-20)] // The race binds its buttons as it wakes.
public class UIGame : Component
{
    public static UIGame instance;

    /// <summary>For displays with a notch. Only templates know of them.</summary>
    public Rectangle areaAdapter;
    public Vector2 adapterOffesetCommon, adapterOffesetNotch;

    public UIPage pageMenu, pageOptions, pageLevels, pageShop, pagePause, pageFailed, pageSucceeded, pageAdFailed;

    /// <summary>Hidden when the race ends.</summary>
    public UIPage pageGame;
    public UICounter areaMoney, areaGem;

    /// <summary>The drawing panel, and the finger that shows how to use it.</summary>
    public GameObject areaDrawLine, areaFingerGuide;

    /// <summary>The share of the ink that is left.</summary>
    public Slider areaInk;

    /// <summary>The countdown.</summary>
    public Label runTimer;

    /// <summary>The rival is far ahead.</summary>
    public Image enmeyIMG;

    public UIButton btnStart, btnNext, btnPause, btnResume, btnHome, btnRace;
    public List<UIButton> btnsRestart = new(), btnsQuit = new();

    public FingerGuide guide => areaFingerGuide.GetComponent<FingerGuide>();

    public override void Awake() => instance = this;

    /// <summary>Where a place of the world is seen, from the middle of the screen.</summary>
    public Vector2 WorldToCanvas(Vector3 world)
    {
        Vector3 view = CameraManager.instance.main.WorldToViewportPoint(world);
        Vector2 size = ((Rectangle)transform).rect.size;
        return new Vector2(view.x * size.x - size.x / 2, view.y * size.y - size.y / 2);
    }
}
