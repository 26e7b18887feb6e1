namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>Moves its object to and fro along points that lead to the right. It takes its speed from a <see cref="MoveableData"/>.</summary>
public class MoveOnPathComp(ComponentMgr owner) : PathComp(owner)
{
    public override void Update()
    {
        if (!enable) return;
        Vector3 place = owner.transform.position, next = place + moveDirs[index] * (data.Speed * moveDirFactor * Clock.deltaTime);
        if (next.x <= Path[index].x) TurnAtStart(to => owner.transform.position = new Vector3(to.x, place.y, place.z));
        else if (next.x >= last.x) TurnAtEnd(to => owner.transform.position = new Vector3(to.x, place.y, place.z));
        else owner.transform.position = next;
    }
}
