namespace AttackHole;

/// <summary>Keeps its object exactly as wide as the opening, whatever grows or shrinks above it.</summary>
[ClassOrder(10)]
public class HoleEdge : Component
{
    public override void LateUpdate()
    {
        float above = transform.parent.localScale.x;
        if (above > 0) transform.localScale = Vector3.one * (GameManager.Getinstance.blackHole.fscale / above);
    }
}
