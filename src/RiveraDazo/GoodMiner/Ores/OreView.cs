namespace GoodMiner;

/// <summary>Marks an object that the claw can catch. What has a collider and no such mark sends the claw back.</summary>
public class OreView : Component
{
    public OreCtrl oreCtrl;
    public Rectangle rectTransform;

    public override void Awake() => rectTransform = (Rectangle)transform;
}
