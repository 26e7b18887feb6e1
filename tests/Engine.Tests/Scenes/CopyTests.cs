/*
 * Checks what copying carries over, how destroyed objects compare with null, and how templates
 * behave. Holder has a field for each case: references inside and outside the copied tree, an
 * asset, plain data, private fields and a dictionary that passes through store hooks. The tests
 * fill a Holder, copy it and look at which references were redirected, shared or left out.
 */
using Engine.Testing;

namespace Engine.Tests;

public class CopyTests : EngineTest
{
    [Serializable]
    public class Slot { public Holder owner; public int[] counts; }

    public class Holder : Component, IStoredHooks
    {
        public Holder friend;
        public GameObject child;
        public Texture picture;
        public List<Transform> points;
        public Slot slot;
        public BoundEvent onDone = new();
        /// <summary>
        /// The attribute gets this private field copied, while the plain one below stays null, so a
        /// filled copy reads "x,".
        /// </summary>
        [Stored] string secret;
        string notStored;
        public Dictionary<string, int> table = new();
        [NotStored] public int woken;
        public List<string> keys;

        public void Fill(string text) => (secret, notStored) = (text, text);
        public string Secrets => secret + "," + notStored;
        /// <summary>
        /// The dictionary reaches a copy only through its keys, listed here. AfterFill rebuilds it
        /// from them, so each value becomes 1 whatever it was.
        /// </summary>
        public void BeforeStore() => keys = new(table.Keys);
        public void AfterFill() { foreach (string key in keys) table[key] = 1; }
        /// <summary>
        /// Counts the table on waking. The expected 1 in the copy shows that AfterFill ran before
        /// Awake, since the field itself is not stored.
        /// </summary>
        public override void Awake() => woken = table.Count;
    }

    [Fact]
    public void A_copy_points_into_itself_and_shares_assets()
    {
        var root = new GameObject("root");
        var child = new GameObject("child");
        child.transform.SetParent(root.transform);
        child.transform.localPosition = new Vector3(1, 2, 3);
        var outside = new GameObject("outside", typeof(Holder)).GetComponent<Holder>();
        var holder = root.AddComponent<Holder>();
        var inner = child.AddComponent<Holder>();
        inner.friend = outside;
        inner.enabled = false;
        holder.friend = inner;
        holder.child = child;
        holder.picture = Picture.white;
        holder.points = [child.transform, outside.transform, null];
        holder.slot = new Slot { owner = inner, counts = [1, 2] };
        holder.Fill("x");
        holder.table["a"] = 5;
        int handled = 0;
        // A listener added by code is not copied, so it must stay uncalled. The stored call on the
        // next line is copied, with its target redirected to the copied child.
        holder.onDone.AddListener(() => handled++);
        holder.onDone.calls.Add(new BoundCall { target = child, method = "SetActive", kind = BoundCall.Argument.Bool });

        Holder copy = Copy(holder, new Vector3(5, 0, 0), Rotation.identity);

        Assert.Equal("root(Clone)", copy.name);
        // The offset (1, 2, 3) of the child is added to the new root position (5, 0, 0).
        Assert.Equal(new Vector3(6, 2, 3), copy.transform.GetChild(0).position);
        Holder innerCopy = copy.transform.GetChild(0).GetComponent<Holder>();
        Assert.True(copy.friend == innerCopy && copy.child == innerCopy.gameObject && copy.slot.owner == innerCopy);
        Assert.True(innerCopy.friend == outside && !innerCopy.enabled && copy.picture == Picture.white);
        Assert.Equal([innerCopy.transform, outside.transform, null], copy.points);
        // Writing to the copy must leave the source alone, which shows that the array is not
        // shared.
        copy.slot.counts[0] = 9;
        Assert.Equal(1, holder.slot.counts[0]);
        Assert.Equal("x,", copy.Secrets);
        Assert.Equal(1, copy.woken);

        copy.onDone.Invoke();
        // The bool argument was left at false, so the call switched off the copied child and not
        // the source's.
        Assert.True(handled == 0 && !innerCopy.gameObject.activeSelf && child.activeSelf);
        Assert.True(Copy<GameObject>(null) == null);
    }

    [Fact]
    public void A_destroyed_object_equals_null_and_stays_a_key()
    {
        var o = new GameObject("gone", typeof(Holder));
        Holder part = o.GetComponent<Holder>();
        var map = new Dictionary<EngineObject, int> { [o] = 1 };
        Destroy(part);
        // Destroy takes effect during the next step; until then the part is still found and does
        // not equal null.
        Assert.True(part != null && o.GetComponent<Holder>() == part);
        host.Step();
        Assert.True(part == null && o != null);
        DestroyNow(o);
        object plain = o;
        // Typed as object, the variable gets the plain reference test and is not null, where the
        // engine's own comparison says it is. IsNone gives the engine's answer for such a
        // variable.
        Assert.True(o == null && plain is not null && IsNone(plain) && map.ContainsKey(o) && o.Equals(null));
    }

    [Fact]
    public void A_template_is_changed_by_code_but_never_found_or_called()
    {
        var made = new GameObject("thing", typeof(Holder));
        GameObject template = Copier.Tree(made);
        // With the source gone, the searches below could find only the template, and must not.
        DestroyNow(made);
        template.GetComponent<Holder>().Fill("new");
        host.Step(3);
        Assert.True(template.isTemplate && FindObject<Holder>(inactiveToo: true) == null && GameObject.Find("thing") == null);
        Assert.Equal(0, template.GetComponent<Holder>().woken);
        GameObject copy = Copy(template);
        Assert.True(copy.activeInHierarchy && copy.GetComponent<Holder>().Secrets == "new,");
    }
}
