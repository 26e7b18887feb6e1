namespace DazidAzu;

/// <summary>A pin above a runner's head, where two lanes are seen from afar. It stays at the picture's edge when he is beyond.</summary>
[ClassOrder(10)]
public class RunnerMark : Component
{
    /// <summary>In pixels: the picture's edges, its headlines, and the slider.</summary>
    const float Side = 70, Top = 330, Bottom = 560;

    public bool isRival;

    PlayerController runner;

    public void Show(DazidAzuMgr lane)
    {
        runner = lane.Player;
        gameObject.SetActive(true);
    }

    public override void LateUpdate()
    {
        if (runner == null || Camera.main == null)
        {
            gameObject.SetActive(false);
            return;
        }
        Vector3 head = Camera.main.WorldToScreenPoint(runner.transform.position + Vector3.up * (1.1f * runner.height));
        // Who is behind the camera is far back on the other road: below at the left.
        if (head.z <= 0) head = Vector3.zero;
        transform.position = new Vector3(Math.Clamp(head.x, Side, Screen.width - Side), Math.Clamp(head.y, Bottom, Screen.height - Top), 0);
    }
}
