namespace DrawBallWay;

/// <summary>Layers that repeat together.</summary>
public class ParallaxParentLayer : Component
{
    Bounds mInitBounds;

    /// <summary>Around all its sprites, and the world's origin.</summary>
    public Bounds InitBounds => mInitBounds;

    public override void Awake()
    {
        foreach (SpriteRenderer sprite in GetComponentsInChildren<SpriteRenderer>()) mInitBounds.Encapsulate(sprite.bounds);
    }
}
