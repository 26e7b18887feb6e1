/*
 * Builds a root with 19 children, each with a Part, and times 200 copies of it against 200 fresh
 * builds. Build serves both as the maker of the template and as the other side of the comparison,
 * so both sides yield the same tree.
 */
namespace Bench.Scenes;

/// <summary>Copying a template of 20 objects against building the same tree by hand.</summary>
sealed class CopyingTemplates : Row
{
    sealed class Part : Component
    {
        public float speed;
        public string label;
        public Vector3 aim;
        public Part next;
    }

    public override string name => "copying a template of 20 objects, against building the tree in code";
    public override double target => 1.5;

    static GameObject Build()
    {
        var root = new GameObject("root");
        Part last = Fill(root, null);
        for (int i = 1; i < 20; i++)
        {
            var child = new GameObject("child");
            child.transform.SetParent(root.transform, false);
            child.transform.localPosition = new Vector3(i, 0, 0);
            // Each part points to the one made before it: the first child's to the root's, whose
            // own link is null. The tree thus holds 19 links between its objects.
            last = Fill(child, last);
        }
        return root;
    }

    static Part Fill(GameObject o, Part next)
    {
        var part = o.AddComponent<Part>();
        part.speed = 2.5f;
        part.label = "text";
        part.aim = Vector3.up;
        part.next = next;
        return part;
    }

    public override double Measure()
    {
        using var host = new HeadlessHost();
        GameObject template = Build();
        const int copies = 200;
        var made = new GameObject[copies];

        void Clear()
        {
            // Both sides share the array, so it must be emptied before the next round overwrites
            // the only references to these objects.
            for (int i = 0; i < copies; i++) DestroyNow(made[i]);
        }

        // Both sides end what they made, which costs them the same.
        return Ratio(
            () => { for (int i = 0; i < copies; i++) made[i] = Copy(template); Clear(); },
            () => { for (int i = 0; i < copies; i++) made[i] = Build(); Clear(); }, 30);
    }
}
