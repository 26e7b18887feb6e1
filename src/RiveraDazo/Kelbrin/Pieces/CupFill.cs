namespace RiveraDazo.Kelbrin;

/// <summary>Coins vanish in a cup to make room. It shows them all the same, as a heap behind the last ones.</summary>
public class CupFill : Component
{
    public KelbrinLevel_Collector cup;
    public SpriteRenderer heap;

    /// <summary>From the first few to a heap over the rim.</summary>
    public Sprite[] heights = [];

    public override void Update()
    {
        int height = (int)(Maths.Clamp01(cup.curRatio) * (heights.Length + 0.2f));
        heap.sprite = height == 0 ? null : heights[Math.Min(height, heights.Length) - 1];
    }
}
