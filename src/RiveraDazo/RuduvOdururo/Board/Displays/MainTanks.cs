namespace RuduvOdururoEnter;

/// <summary>Turns what it shows, by itself or under a finger.</summary>
public class MainTanks : MonoSingleton<MainTanks>
{
    public Transform rotateObj;
    public bool rotateBool = true;

    /// <summary>Degrees for each pixel of the finger.</summary>
    public float speed = 0.5f;
    public ClipPlayer changeSize;
    public ParticleSystem m_yuanzhu;

    public override void Update()
    {
        if (rotateBool) rotateObj.Rotate(new Vector3(0, 0.5f, 0));
    }

    public void OnRotate()
    {
        if (Input.touchCount != 1 || Input.GetTouch(0) is not { phase: TouchPhase.Moved } finger) return;
        Log.Info(finger.deltaPosition.x > 0 ? "向左..." : "向右...");
        rotateObj.Rotate(new Vector3(0, -speed * finger.deltaPosition.x, 0));
    }
}
