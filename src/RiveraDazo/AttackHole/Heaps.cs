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

/// <summary>Puts all that lies around into the level. What the hole is too small for is grey until it has grown.</summary>
public class Heaps : Component
{
    /// <summary>One for each kind of weapon.</summary>
    public List<GameObject> things = new();
    public List<Heap> heaps = new();

    /// <summary>For what is too large yet.</summary>
    public Material gray;

    /// <summary>So far beyond the last thing the hole may go.</summary>
    const float Margin = 0.6f;

    Vector2 low, high;

    readonly List<(int size, MeshRenderer shown, Material own)> waiting = new();

    public override void Awake()
    {
        GameManager.Getinstance.heaps = this;
        foreach (Heap heap in heaps)
            foreach (Vector3 place in heap.places)
            {
                (low, high) = (Vector2.Min(low, place), Vector2.Max(high, place));
                Transform thing = Copy(things[heap.kind], transform).transform;
                thing.SetLocalPose(new Vector3(place.x, 0, place.y), Rotation.Euler(new Vector3(0, place.z, 0)));
                if (heap.kind == 0) continue;
                var shown = thing.GetComponent<MeshRenderer>();
                waiting.Add((WeaponKind.All[heap.kind].size, shown, shown.sharedMaterial));
                shown.sharedMaterial = gray;
            }
    }

    /// <summary>There is something to swallow around here.</summary>
    internal bool IsInside(Vector3 place) => place.x > low.x - Margin && place.x < high.x + Margin && place.z > low.y - Margin && place.z < high.y + Margin;

    public override void Update()
    {
        float size = GameManager.Getinstance.playerMove.fSizeLevel;
        waiting.RemoveAll(thing =>
        {
            if (thing.size > size) return false;
            thing.shown.sharedMaterial = thing.own;
            return true;
        });
    }
}
