namespace BrickRunnerEnter;

/// <summary>On the camera: while the tray covers the lower half of the screen, it shows him above it.</summary>
public class HomeView : Component
{
    const float Seconds = 0.12f;

    public Vector3 shift;
    Vector3 rest, velocity;

    public override void Awake()
    {
        rest = transform.localPosition;
        if (App.instance.isShowMerge) transform.localPosition += shift;
    }

    public override void LateUpdate()
    {
        // Before the first frame of the home screen there is nothing to see either.
        bool isHome = App.instance.isShowMerge && (MainLayer.instance == null || MainLayer.isHome);
        transform.localPosition = Follow.Value(transform.localPosition, isHome ? rest + shift : rest, ref velocity, Seconds);
    }
}
