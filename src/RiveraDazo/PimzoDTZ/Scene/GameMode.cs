/*
 * Holds settings for the game and shows a readout of its frame time. Awake hands the object to
 * Persist, and Update smooths the time and writes it to a label that MakeInfor builds when first
 * needed. FixedCamera takes the scene's proportions from resolution.
 */
namespace vuskPimzoDTZEnter;

/// <summary>The game's settings.</summary>
public class GameMode : LevelPart<GameMode>
{
    public int upgradeFortressPrice = 1000, lightningArrowPrice = 1000, poisonArrowPrice = 1000, freezeArrowPrice = 1000;

    /// <summary>Writes the time of a frame over the game.</summary>
    public bool showInfor = true;

    /// <summary>Pixels for which the scene was made.</summary>
    public Vector2 resolution = new(1280, 720);
    public int setFPS = 60;

    [NotStored] public float deltaTime;

    Label infor;

    public override void Awake()
    {
        base.Awake();
        Persist(gameObject);
    }

    public override void Start() => Application.keepScreenOn = true;

    public override void Update()
    {
        // Moves a tenth of the way to the newest frame time, so one slow frame hardly shows. From
        // 0, steady frames of 16 ms read 1.6, then 3.04.
        deltaTime += (Clock.unscaledDeltaTime - deltaTime) * 0.1f;
        if (infor == null && showInfor) infor = MakeInfor();
        if (infor == null) return;
        infor.enabled = showInfor;
        infor.text = FormattableString.Invariant($"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)\n{Screen.width}x{Screen.height}");
    }

    Label MakeInfor()
    {
        var screen = new GameObject("Infor", typeof(Canvas));
        screen.transform.SetParent(transform, false);
        var label = new GameObject("Text", typeof(Label)).GetComponent<Label>();
        label.transform.SetParent(screen.transform, false);
        label.rectangle.Stretch();
        (label.fontSize, label.color) = (Screen.height * 0.02f, Color.white);
        return label;
    }
}
