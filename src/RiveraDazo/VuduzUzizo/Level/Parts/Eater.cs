namespace vuskVuduzUzizo.Scripts;

/// <summary>Watches something vanish bite by bite: it looks different after each, and grows by what it has eaten.</summary>
public class Eater : Component
{
    public ClickChange food;

    /// <summary>One after the other; the last one stays.</summary>
    public List<GameObject> looks = new();

    /// <summary>The share of its size that each bite adds.</summary>
    public float growth;

    Vector3 size;
    int eaten;

    public override void Awake() => size = transform.localScale;

    public override void Update()
    {
        if (food.TextureIndex == eaten) return;
        eaten = food.TextureIndex;
        transform.localScale = size * (1 + growth * eaten);
        for (int i = 0; i < looks.Count; i++) looks[i].SetActive(i == Math.Min(eaten, looks.Count - 1));
        GameMgr.I.PlaySound(false, "Bite", 0);
    }
}
