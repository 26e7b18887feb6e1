namespace RiveraDazo.UlvikRezurEr;

/// <summary>Arrows beside a ball that waits: it is moved sideways, and falls from there.</summary>
public class DragSign : Component
{
    public GameObject arrows;
    RezurErBall ball;

    public override void Start() => ball = GetComponent<RezurErBall>();
    public override void Update() => arrows.SetActive(!ball.beUsed && !ball.indicator.activeSelf);
}
