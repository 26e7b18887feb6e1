namespace Chores;

/// <summary>An animal that hops and quacks when somebody touches it.</summary>
public class Ticklish : Component
{
    /// <summary>How near a finger must be, as a share of the screen's width.</summary>
    const float Reach = 0.07f;
    static readonly Vector3 middle = new(0, 0.15f, 0);

    public override void Update()
    {
        if (!Input.GetMouseButtonDown(0)) return;
        Vector2 place = GameManager.Instance.gameCamera.WorldToScreenPoint(transform.position + middle);
        if (Vector2.Distance(place, Input.mousePosition) > Screen.width * Reach) return;
        GetComponent<SoundSource>().Play();
        Tweens.Stop(transform, jumpToEnd: true);
        transform.PunchPosition(new Vector3(0, 0.28f, 0), 0.6f, 2);
    }
}
