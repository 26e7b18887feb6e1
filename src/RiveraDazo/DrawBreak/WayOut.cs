namespace DrawBreak;

/// <summary>The button that begins anew beats when nothing else helps: no ink is left for the last dot, or the cart is stuck.</summary>
public class WayOut : Component
{
    const float StuckAfter = 3;

    float beating;

    static GameManager race => GameManager.instance;
    static bool isLost => race.isDrawing ? race.CarCount < 1 && !(DrawLine.Btn.activeSelf && race.hasCart) : race.isRunning && CameraManager.instance.stopTimer > StuckAfter;

    public override void Update()
    {
        beating = isLost ? beating + Clock.deltaTime : 0;
        transform.localScale = Vector3.one * (1 + 0.15f * MathF.Abs(MathF.Sin(beating * 5)));
    }
}
