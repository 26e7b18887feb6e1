namespace BasketBallMachine;

/// <summary>The hint's hand: it leads the ball that lies best to below the hoop, wherever that stands, so that the throw it shows goes in.</summary>
public class FlickHint : Component
{
    /// <summary>Of the hand's clip, in which it comes and goes.</summary>
    const float Seconds = 1.4f;

    /// <summary>Where a flick ends that is neither too short nor too long.</summary>
    const float Height = 0.93f;

    float time;
    Vector3 start;

    public override void OnEnable() => time = Seconds;

    public override void LateUpdate()
    {
        float hoop = LKController.Instance.LkPos.position.x;
        if ((time += Clock.deltaTime) >= Seconds)
        {
            // One ball for the whole move: it must not turn off on its way.
            if (!BallManager.Instance.ReadyNear(hoop).Exists(out BallController ball)) return;
            (time, start) = (time % Seconds, ball.place);
        }
        Vector3 at = Vector3.Lerp(start, new Vector3(hoop, Height, start.z), Maths.SmoothStep(0, 1, time / Seconds));
        transform.position = (Vector2)CameraManager.Instance.mainCam.WorldToScreenPoint(at);
    }
}
