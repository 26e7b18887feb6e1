using System.Runtime.Intrinsics;
using Vector = System.Runtime.Intrinsics.Vector128<float>;

namespace Engine;

/// <summary>Decides with each item that a ray may meet how far the ray still matters.</summary>
interface IRayVisitor<T>
{
    float Visit(T item, float length);
}

/// <summary>
/// Boxes in a tree that stays balanced while they come, move and go. Kept boxes are a little larger than asked for, so
/// that small moves cost nothing.
/// </summary>
/// <typeparam name="T">A struct, because shared code for classes takes three times as long here.</typeparam>
sealed class BoxTree<T>(float margin) where T : struct
{
    struct Node
    {
        /// <summary>Four numbers each, the last one 0: whole boxes are compared at once.</summary>
        public Vector min, max;
        public int parent, left, right, height;
        public T item;
    }

    Node[] nodes = new Node[64];
    readonly Stack<int> free = new();
    int used, root = -1;

    /// <summary>Counts the changes of kept boxes. While it stands still, so does everything in here.</summary>
    public int version { get; private set; }

    public int Add(T item, Bounds box)
    {
        int leaf = Take();
        nodes[leaf] = new Node { item = item, left = -1, right = -1 };
        Place(leaf, Wide(box.min), Wide(box.max), default);
        return leaf;
    }

    public void Remove(int leaf)
    {
        version++;
        Unlink(leaf);
        Give(leaf);
    }

    public void Move(int leaf, Bounds box)
    {
        Vector min = Wide(box.min), max = Wide(box.max), slack = max - min + Vector128.Create(margin * 4);
        ref Node node = ref nodes[leaf];
        // An item that shrank is placed anew too: a box far too large would cost every query.
        if (Holds(node.min, node.max, min, max) && Holds(min - slack, max + slack, node.min, node.max)) return;
        Vector way = Vector128.Clamp(min + max - node.min - node.max, slack * -0.5f, slack * 0.5f);
        Unlink(leaf);
        Place(leaf, min, max, way);
    }

    static Vector Wide(Vector3 v) => Vector128.Create(v.x, v.y, v.z, 0);

    static bool Holds(Vector min, Vector max, Vector innerMin, Vector innerMax) =>
        Vector128.LessThanOrEqualAll(min, innerMin) && Vector128.LessThanOrEqualAll(innerMax, max);

    static bool Meet(in Node a, Vector min, Vector max) =>
        Vector128.LessThanOrEqualAll(a.min, max) && Vector128.LessThanOrEqualAll(min, a.max);

    static float Surface(Vector min, Vector max)
    {
        Vector d = max - min;
        return d[0] * d[1] + d[1] * d[2] + d[2] * d[0];
    }

    /// <summary>Puts a leaf in, reaching out along its last way: the next steps probably stay inside.</summary>
    void Place(int leaf, Vector min, Vector max, Vector way)
    {
        Vector grow = Vector128.Create(margin, margin, margin, 0);
        min += Vector128.Min(way, default) - grow;
        max += Vector128.Max(way, default) + grow;
        nodes[leaf].min = min;
        nodes[leaf].max = max;
        nodes[leaf].parent = -1;
        version++;
        if (root < 0) { root = leaf; return; }

        int at = root;
        while (nodes[at].left >= 0)
        {
            ref Node node = ref nodes[at];
            float joined = Surface(Vector128.Min(node.min, min), Vector128.Max(node.max, max));
            float here = 2 * joined, below = 2 * (joined - Surface(node.min, node.max));
            float left = CostBelow(node.left, min, max) + below, right = CostBelow(node.right, min, max) + below;
            if (here < left && here < right) break;
            at = left < right ? node.left : node.right;
        }

        int old = nodes[at].parent, joint = Take();
        nodes[joint] = new Node { parent = old, left = at, right = leaf };
        nodes[at].parent = nodes[leaf].parent = joint;
        if (old < 0) root = joint;
        else if (nodes[old].left == at) nodes[old].left = joint;
        else nodes[old].right = joint;
        Mend(joint);
    }

    float CostBelow(int at, Vector min, Vector max)
    {
        ref Node node = ref nodes[at];
        float joined = Surface(Vector128.Min(node.min, min), Vector128.Max(node.max, max));
        return node.left < 0 ? joined : joined - Surface(node.min, node.max);
    }

    void Unlink(int leaf)
    {
        if (leaf == root) { root = -1; return; }
        int joint = nodes[leaf].parent, above = nodes[joint].parent;
        int sibling = nodes[joint].left == leaf ? nodes[joint].right : nodes[joint].left;
        nodes[sibling].parent = above;
        if (above < 0) root = sibling;
        else if (nodes[above].left == joint) nodes[above].left = sibling;
        else nodes[above].right = sibling;
        Give(joint);
        Mend(above);
    }

    /// <summary>Brings boxes and heights up to date from here upwards, turning where one side hangs too deep.</summary>
    void Mend(int at)
    {
        while (at >= 0)
        {
            int lean = nodes[nodes[at].right].height - nodes[nodes[at].left].height;
            bool leans = lean is > 1 or < -1;
            if (leans) at = Turn(at, lean > 0);
            // What did not change here changes nothing further up.
            if (!Refit(at) && !leans) return;
            at = nodes[at].parent;
        }
    }

    bool Refit(int at)
    {
        ref Node node = ref nodes[at], left = ref nodes[node.left], right = ref nodes[node.right];
        Vector min = Vector128.Min(left.min, right.min), max = Vector128.Max(left.max, right.max);
        int height = 1 + Math.Max(left.height, right.height);
        if (min == node.min && max == node.max && height == node.height) return false;
        node.min = min;
        node.max = max;
        node.height = height;
        return true;
    }

    /// <summary>Lifts the deep child into its parent's place and gives the parent the child's shallow side.</summary>
    int Turn(int at, bool rightIsDeep)
    {
        int deep = rightIsDeep ? nodes[at].right : nodes[at].left, above = nodes[at].parent;
        int a = nodes[deep].left, b = nodes[deep].right;
        int kept = nodes[a].height > nodes[b].height ? a : b, given = kept == a ? b : a;

        nodes[deep].parent = above;
        if (above < 0) root = deep;
        else if (nodes[above].left == at) nodes[above].left = deep;
        else nodes[above].right = deep;

        nodes[deep].left = at;
        nodes[deep].right = kept;
        nodes[at].parent = deep;
        if (rightIsDeep) nodes[at].right = given; else nodes[at].left = given;
        nodes[given].parent = at;
        Refit(at);
        return deep;
    }

    int Take()
    {
        if (free.TryPop(out int node)) return node;
        if (used == nodes.Length) Array.Resize(ref nodes, used * 2);
        return used++;
    }

    void Give(int node)
    {
        nodes[node] = default;
        free.Push(node);
    }

    /// <summary>Adds the items whose kept boxes meet this one.</summary>
    public void Find(Bounds box, List<T> into)
    {
        if (root < 0) return;
        Vector min = Wide(box.min), max = Wide(box.max);
        Span<int> waiting = stackalloc int[128];
        int count = 0;
        waiting[count++] = root;
        while (count > 0)
        {
            ref Node node = ref nodes[waiting[--count]];
            if (!Meet(node, min, max)) continue;
            if (node.left < 0) { into.Add(node.item); continue; }
            waiting[count++] = node.left;
            waiting[count++] = node.right;
        }
    }

    /// <summary>Visits what a ray may meet; a half size makes it a moved box.</summary>
    public void Cast<TVisitor>(Vector3 from, Vector3 direction, float length, Vector3 halfSize, ref TVisitor visitor) where TVisitor : struct, IRayVisitor<T>
    {
        if (root < 0) return;
        Vector start = Wide(from), way = Wide(direction), half = Wide(halfSize), inverse = Vector128<float>.One / way;
        Span<int> waiting = stackalloc int[128];
        int count = 0;
        waiting[count++] = root;
        while (count > 0)
        {
            ref Node node = ref nodes[waiting[--count]];
            if (!Crosses(node.min - half - start, node.max + half - start, inverse, length)) continue;
            if (node.left < 0) { length = visitor.Visit(node.item, length); continue; }
            // The nearer side first: what it finds shortens the ray.
            int near = node.left, far = node.right;
            if (Vector128.Dot(nodes[near].min + nodes[near].max - nodes[far].min - nodes[far].max, way) > 0) (near, far) = (far, near);
            waiting[count++] = far;
            waiting[count++] = near;
        }
    }

    static bool Crosses(Vector min, Vector max, Vector inverse, float length)
    {
        // A direction of 0 on an axis gives endless numbers, or none at all exactly on a side, which then limits nothing.
        Vector a = min * inverse, b = max * inverse;
        float enter = 0, leave = length;
        Narrow(a[0], b[0], ref enter, ref leave);
        Narrow(a[1], b[1], ref enter, ref leave);
        Narrow(a[2], b[2], ref enter, ref leave);
        return enter <= leave;
    }

    static void Narrow(float a, float b, ref float enter, ref float leave)
    {
        if (a > b) (a, b) = (b, a);
        if (a > enter) enter = a;
        if (b < leave) leave = b;
    }
}
