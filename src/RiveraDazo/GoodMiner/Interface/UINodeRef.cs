using Quenmoor;

namespace GoodMiner;

/// <summary>Leads from an element to its node, which ends with it.</summary>
public class UINodeRef : Component
{
    public IUINode node;

    public override void OnDestroy() => SceneObject.Destroy((SceneObject)node);
}
