namespace BrickRunnerEnter;

/// <summary>On the camera: while the tray covers the lower half of the screen, it shows him above it. On the bonus lanes it looks along them, and his tower stands tall.</summary>
public class HomeView : Component
{
    const float Seconds = 0.12f, Sinking = 0.4f;

    public Vector3 shift;

    /// <summary>Of the camera on the bonus lanes: its place, and how far it looks down.</summary>
    public Vector3 low;
    public float lowTurn;

    Vector3 rest, velocity;
    float turn, restTurn, turning;

    /// <summary>Not earlier: then the level is known.</summary>
    public override void Start()
    {
        rest = transform.localPosition;
        turn = restTurn = transform.localEulerAngles.x;
        if (App.instance.isShowMerge) transform.localPosition += shift;
    }

    public override void LateUpdate()
    {
        // Before the first frame of the home screen there is nothing to see either.
        bool isHome = App.instance.isShowMerge && (MainLayer.instance == null || MainLayer.isHome), isLow = PlayerControl.instance.gameReadyOver;
        transform.localPosition = Follow.Value(transform.localPosition, isHome ? rest + shift : isLow ? low : rest, ref velocity, isLow ? Sinking : Seconds);
        turn = Follow.Value(turn, isLow ? lowTurn : restTurn, ref turning, isLow ? Sinking : Seconds);
        transform.localEulerAngles = new Vector3(turn, 0, 0);
    }
}
