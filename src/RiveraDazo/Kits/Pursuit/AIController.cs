namespace RiveraDazo.Kits.Pursuit;

/// <summary>The thief, a grandma or a box.</summary>
public class AIController : BaseController
{
    /// <summary>The thief hides in this box, or behind this grandma.</summary>
    [NotStored] public bool isTheifHide;

    /// <summary>Turns until the thief may climb into this box again.</summary>
    [NotStored] public int intervalTime;

    public override void move(MovePoint point) => Step(point);
}
