namespace BokraXueRen;

/// <summary>An arrow over a snowball that lies still: in the first levels it says whom to touch next.</summary>
public class KickHint : Component
{
    const int Levels = 3;

    public SnowMove ball;
    public GameObject arrow;

    public override void Update() => arrow.SetActive(!ball.isRolling && BokraXueRenEnter.Instance.LevelId <= Levels);
}
