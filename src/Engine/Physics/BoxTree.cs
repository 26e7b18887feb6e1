using System;
using System.Collections.Generic;
using Vector = System.Numerics.Vector3;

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
sealed class BoxTree<T>(float margin)
{
    struct Node
    {
        public Vector min, max;
        public int parent, left, right, height;
        public T item;
    }

    Node[] nodes = new Node[64];
    readonly Stack<int> free = new();
    int used, root = -1;

    public int Add(T item, Bounds box)
    {
        int leaf = Take();
        nodes[leaf] = new Node { item = item, left = -1, right = -1 };
        Place(leaf, box.min, box.max, default);
        return leaf;
    }

    public void Remove(int leaf)
    {
        Unlink(leaf);
        Give(leaf);
    }

    public void Move(int leaf, Bounds box)
    {
        Vector min = box.min, max = box.max, slack = max - min + new Vector(margin * 4);
        ref Node node = ref nodes[leaf];
        // An item that shrank is placed anew too: a box far too large would cost every query.
        if (Holds(node.min, node.max, min, max) && Holds(min - slack, max + slack, node.min, node.max)) return;
        Vector way = Vector.Clamp(min + max - node.min - node.max, -slack, slack);
        Unlink(leaf);
        Place(leaf, min, max, way);
    }

    static bool Holds(Vector min, Vector max, Vector innerMin, Vector innerMax) =>
        Vector.Min(min, innerMin) == min && Vector.Max(max, innerMax) == max;

    static bool Meet(in Node a, Vector min, Vector max) =>
        a.min.X <= max.X && min.X <= a.max.X && a.min.Y <= max.Y && min.Y <= a.max.Y && a.min.Z <= max.Z && min.Z <= a.max.Z;

    static float Surface(Vector min, Vector max)
    {
        Vector d = max - min;
        return d.X * d.Y + d.Y * d.Z + d.Z * d.X;
    }

    /// <summary>Puts a leaf in, reaching out along its last way: the next steps probably stay inside.</summary>
    void Place(int leaf, Vector min, Vector max, Vector way)
    {
        var grow = new Vector(margin);
        min += Vector.Min(way, default) - grow;
        max += Vector.Max(way, default) + grow;
        nodes[leaf].min = min;
        nodes[leaf].max = max;
        nodes[leaf].parent = -1;
        if (root < 0) { root = leaf; return; }

        int at = root;
        while (nodes[at].left >= 0)
        {
            ref Node node = ref nodes[at];
            float joined = Surface(Vector.Min(node.min, min), Vector.Max(node.max, max));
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
        float joined = Surface(Vector.Min(node.min, min), Vector.Max(node.max, max));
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

    /// <summary>Brings boxes and heights up to date from here to the root, turning where one side hangs too deep.</summary>
    void Mend(int at)
    {
        while (at >= 0)
        {
            int lean = nodes[nodes[at].right].height - nodes[nodes[at].left].height;
            if (lean is > 1 or < -1) at = Turn(at, lean > 0);
            Refit(at);
            at = nodes[at].parent;
        }
    }

    void Refit(int at)
    {
        ref Node node = ref nodes[at], left = ref nodes[node.left], right = ref nodes[node.right];
        node.min = Vector.Min(left.min, right.min);
        node.max = Vector.Max(left.max, right.max);
        node.height = 1 + Math.Max(left.height, right.height);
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
        Vector min = box.min, max = box.max;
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
    public void Cast<TVisitor>(Vector from, Vector direction, float length, Vector halfSize, ref TVisitor visitor) where TVisitor : struct, IRayVisitor<T>
    {
        if (root < 0) return;
        Vector inverse = Vector.One / direction;
        Span<int> waiting = stackalloc int[128];
        int count = 0;
        waiting[count++] = root;
        while (count > 0)
        {
            ref Node node = ref nodes[waiting[--count]];
            if (!Crosses(node.min - halfSize, node.max + halfSize, from, inverse, length)) continue;
            if (node.left < 0) { length = visitor.Visit(node.item, length); continue; }
            // The nearer side first: what it finds shortens the ray.
            int near = node.left, far = node.right;
            if (Vector.Dot(nodes[near].min + nodes[near].max - nodes[far].min - nodes[far].max, direction) > 0) (near, far) = (far, near);
            waiting[count++] = far;
            waiting[count++] = near;
        }
    }

    static bool Crosses(Vector min, Vector max, Vector from, Vector inverse, float length)
    {
        // A direction of 0 on an axis gives endless numbers, or none (0 × ∞) exactly on a side, which MinNumber skips.
        Vector a = (min - from) * inverse, b = (max - from) * inverse;
        float enter = 0, leave = length;
        Narrow(a.X, b.X, ref enter, ref leave);
        Narrow(a.Y, b.Y, ref enter, ref leave);
        Narrow(a.Z, b.Z, ref enter, ref leave);
        return enter <= leave;
    }

    static void Narrow(float a, float b, ref float enter, ref float leave)
    {
        if (a > b) (a, b) = (b, a);
        if (a > enter) enter = a;
        if (b < leave) leave = b;
    }
}
