/*
 * Keeps an object's node in its single m_node field, so an object can be in only one chain at a
 * time.
 */
namespace Quenmoor;

/// <summary>The members of one command chain.</summary>
public class ChainContainer : LinkContainer<SceneObject>
{
    protected override void SetInnerLinkNode(SceneObject item, LinkNode<SceneObject> node) => item.m_node = node;
    protected override LinkNode<SceneObject> GetInnerLinkNode(SceneObject item) => item.m_node;
}
