namespace DovoriDozezoriEnter;

/// <summary>Walks its object to the exit, along the points of the board.</summary>
public class PathWalker : Component
{
    /// <summary>Looks for a way, in every frame, until it is switched off; and walks it.</summary>
    [NotStored] public bool canSearch, canMove;
    public float speed = 10;
    readonly List<Vector3> way = new();

    public override void Update()
    {
        if (!canMove) return;
        if (canSearch || way.Count == 0) ScenesInfo.instance.astarPath.Find(transform.position, ScenesInfo.instance.endPoint.transform.position, way);
        float left = speed * Clock.deltaTime;
        while (left > 0 && way.Count > 0)
        {
            Vector3 next = new(way[0].x, transform.position.y, way[0].z);
            float distance = Vector3.Distance(transform.position, next);
            if (distance > 0.01f) transform.rotation = Rotation.LookRotation(next - transform.position);
            transform.position = Vector3.MoveTowards(transform.position, next, left);
            left -= distance;
            if (left >= 0) way.RemoveAt(0);
        }
    }
}
