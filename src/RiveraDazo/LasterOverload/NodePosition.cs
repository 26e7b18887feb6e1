namespace RiveraDazo.LasterOverload;

/// <summary>Keeps a node on its place in the grid.</summary>
public class NodePosition : Component
{
    BaseNode node;

    public BaseNode Node => node == null ? node = GetComponent<BaseNode>() : node;

    public override void Update() => transform.localPosition = new Vector3(Node.Index.x, Node.Index.y, 0);
}
