/*
 * Moves a panel evenly from its first position to TargetPosition within moveTime. Awake must run
 * before Init, which starts the slide; UpdateInternal then advances it until the target is
 * reached.
 */
namespace RiveraDazo.TableFootball;

/// <summary>Lets a panel slide in.</summary>
public class RectMoveComponets : Component
{
    Rectangle rect;
    Vector2 initPosition;
    float timer;
    public float moveTime = 0.8f;
    bool needUpdate;

    /// <summary>As on a screen 1280 high.</summary>
    public Vector2 TargetPosition;

    public override void Awake()
    {
        rect = (Rectangle)transform;
        initPosition = rect.anchoredPosition;
        // A screen 1920 high stretches the target's height by 1.5.
        TargetPosition.y *= Screen.height / 1280f;
    }

    public void Init()
    {
        rect.anchoredPosition = initPosition;
        needUpdate = true;
        timer = 0;
    }

    public void UpdateInternal()
    {
        if (!needUpdate) return;
        float k = Maths.Clamp01(timer / moveTime);
        rect.anchoredPosition = initPosition + (TargetPosition - initPosition) * k;
        needUpdate = k < 1;
        timer += Clock.deltaTime;
    }
}
