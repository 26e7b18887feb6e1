namespace BrickTower;

/// <summary>A wall in which no brick and no power-up stays, for nobody could reach it.</summary>
public class Thicket : Component
{
    const float Every = 0.49f;

    public override void Start() => CallLater(nameof(Clear), Every, Every);

    void Clear() => BricksManager.Instance.Clear(GetComponent<BoxCollider>());
}
