namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>Moves a body to and fro along points that lead to the right and down, so that it pushes and reports what it meets.</summary>
public class MoveOnPanthPhyComp : PathComp
{
    readonly Body rb;
    readonly Body2D rb2;

    public MoveOnPanthPhyComp(ComponentMgr owner, Body2D body) : base(owner) => rb2 = body;
    public MoveOnPanthPhyComp(ComponentMgr owner, Body body) : base(owner) => rb = body;

    public override void Update()
    {
        if (!enable || moveDirs[index] == Vector3.zero) return;
        Vector3 place = owner.transform.position, next = place + moveDirs[index] * (data.Speed * moveDirFactor * Clock.deltaTime);
        if (next.x <= Path[index].x && next.y >= Path[index].y) TurnAtStart(to => MoveTo(new Vector3(to.x, to.y, place.z)));
        else if (next.x >= last.x && next.y <= last.y) TurnAtEnd(to => MoveTo(new Vector3(to.x, to.y, place.z)));
        else MoveTo(next);
    }

    void MoveTo(Vector3 point)
    {
        if (rb != null) rb.MoveTo(point);
        if (rb2 != null) rb2.MoveTo(point);
    }
}
