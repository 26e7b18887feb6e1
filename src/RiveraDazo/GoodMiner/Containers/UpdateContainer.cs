namespace Quenmoor;

/// <summary>What a scene updates in each frame.</summary>
public class UpdateContainer() : IndexContainer<SceneObject>(64)
{
    protected override void SetInnerIndex(SceneObject item, int index) => item.m_innerUpdateIndex = index;
    protected override int GetInnerIndex(SceneObject item) => item.m_innerUpdateIndex;
}
