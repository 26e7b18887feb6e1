/*
 * Builds a tree plan from parsed content: first the variables with their starting values, then the
 * nodes, depth first from the root. A node that cannot be made or holds too many children throws,
 * so no partial plan is returned.
 */
namespace Engine;

/// <summary>Reads ".tree" files: <c>variables</c> (name: "object" or the number that it begins with) and the <c>root</c>, a node with its fields and <c>children</c>.</summary>
sealed class TreePlanReader : AssetReader
{
    public override string ending => ".tree";

    public override EngineObject Read(AssetSource source)
    {
        var plan = new TreePlan { name = System.IO.Path.GetFileNameWithoutExtension(source.path) };
        foreach ((string name, ContentNode value) in source.node["variables"].items)
        {
            if (value.text == "object") plan.variables[name] = null;
            else if (value.Text().Contains('.')) plan.variables[name] = value.Float();
            else plan.variables[name] = value.Int();
        }
        plan.root = Node(source.node["root"], source);
        return plan;
    }

    static TreeNode Node(ContentNode written, AssetSource source)
    {
        var fields = new ContentNode { where = written.where };
        foreach ((string name, ContentNode value) in written.items)
            if (name != "children") fields.Add(name, value);
        TreeNode node = source.makeRecord?.Invoke(fields, typeof(TreeNode)) as TreeNode ?? throw written.Wrong("a node of a tree; write {type: TreeSequence, children: []}");
        foreach ((_, ContentNode child) in written["children"].items) node.children.Add(Node(child, source));
        if (node.children.Count > node.mostChildren) throw written["children"].Wrong("what " + node.GetType().Name + " can hold: " + node.mostChildren + " nodes at most");
        return node;
    }
}
