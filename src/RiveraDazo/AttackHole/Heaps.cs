namespace AttackHole;

/// <summary>Things of one kind and where they lie.</summary>
[Serializable]
public class Heap
{
    /// <summary>From 0.</summary>
    public int kind;

    /// <summary>To the right, away, and degrees.</summary>
    public List<Vector3> places = new();
}

/// <summary>Puts all that lies around into the level.</summary>
public class Heaps : Component
{
    /// <summary>One for each kind of weapon.</summary>
    public List<GameObject> things = new();
    public List<Heap> heaps = new();

    public override void Awake()
    {
        foreach (Heap heap in heaps)
            foreach (Vector3 place in heap.places)
                Copy(things[heap.kind], transform).transform.SetLocalPose(new Vector3(place.x, 0, place.y), Rotation.Euler(new Vector3(0, place.z, 0)));
    }
}
