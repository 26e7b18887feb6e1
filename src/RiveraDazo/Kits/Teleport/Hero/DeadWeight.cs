namespace RiveraDazo.Kits.Teleport;

/// <summary>On a doll: everything floats in these games, but who is struck down falls as in the world outside.</summary>
public class DeadWeight : Component
{
    /// <summary>Metres a second, each second.</summary>
    public float pull = 9;
    LedFigure figure;
    Body[] limbs;

    public override void Awake()
    {
        figure = GetComponent<LedFigure>();
        limbs = GetComponentsInChildren<Body>(true);
    }

    public override void FixedUpdate()
    {
        if (figure.place > 0) return;
        foreach (Body limb in limbs) limb.AddForce(Vector3.down * pull, ForceMode.Acceleration);
    }
}
