/*
 * Records the callbacks of small test objects in a journal and shows it in two columns. Start
 * prepares the labels and wakes the first objects; Update then makes or destroys one per frame,
 * from frame 1 to 4. Teller components find this demo and pass their lines to Write, which stamps
 * them with the frame. A nested task that throws runs alongside.
 */
using System.Collections;

namespace Gallery;

/// <summary>Every callback of a few objects, written down with its frame: who comes first, who waits, and who gets none.</summary>
public sealed class Callbacks : Demo
{
    public class Teller : Component
    {
        void Tell(string what) => FindObject<Callbacks>().Write(name + " " + what);
        public override void Awake() => Tell("Awake");
        public override void OnEnable() => Tell("OnEnable");
        public override void Start() => Tell("Start");
        public override void Update() => Tell("Update");
        public override void LateUpdate() => Tell("LateUpdate");
        public override void OnDisable() => Tell("OnDisable");
        public override void OnDestroy() => Tell("OnDestroy");
    }

    /// <summary>
    /// Same callbacks as Teller, but an earlier place in the class order, so the journal shows what
    /// the order changes.
    /// </summary>
    [ClassOrder(-50)]
    public sealed class EarlyTeller : Teller;

    readonly List<string> written = new();
    int first;
    GameObject parent, child;

    public IReadOnlyList<string> journal => written;

    Label left, right;

    public override void Start()
    {
        // Must be set, and the labels made, before a Teller wakes, because Write uses them at
        // once.
        first = Clock.frameCount;
        var sheet = new Sheet();
        Sheet.Text(sheet.canvas, "Callbacks 回调顺序", 60, "ink", 0, 880, 980, 80).style = FontStyle.Bold;
        left = Sheet.Text(sheet.canvas, "", 34, "ink", -250, -40, 480, 1700, Alignment.UpperLeft);
        right = Sheet.Text(sheet.canvas, "", 34, "ink", 260, -40, 480, 1700, Alignment.UpperLeft);

        parent = new GameObject("parent");
        // Inactive while the components are added, so both objects wake in the single SetActive
        // call below and their order can be compared.
        parent.SetActive(false);
        child = new GameObject("child");
        child.transform.SetParent(parent.transform);
        parent.AddComponent<Teller>();
        child.AddComponent<EarlyTeller>();
        var sleeper = new GameObject("sleeper");
        // Nothing activates this one, so its Teller adds no lines.
        sleeper.SetActive(false);
        sleeper.AddComponent<Teller>();
        parent.SetActive(true);
        StartTask(Waiting());
    }

    static IEnumerator Failing()
    {
        yield return null;
        throw new InvalidOperationException("This task fails on purpose");
    }

    IEnumerator Waiting()
    {
        // Failing throws one frame later. The next line is written only if this outer task is
        // resumed in spite of that.
        yield return Failing();
        Write("the waiting task goes on");
    }

    public override void Update()
    {
        // Destroy in frame 2 takes effect later, so the child's last lines may follow others;
        // DestroyNow in frame 3 writes the parent's before it returns. Frame 4 removes the last
        // active Teller.
        switch (Clock.frameCount - first)
        {
            case 1: new GameObject("made", typeof(Teller)); break;
            case 2: Write("destroy child, later"); Destroy(child); break;
            case 3: Write("destroy parent, now"); DestroyNow(parent); break;
            case 4: DestroyNow(GameObject.Find("made")); break;
        }
    }

    void Write(string what)
    {
        // The subtraction comes first: frame 102 with first 100 gives "2 parent Update".
        written.Add(Clock.frameCount - first + " " + what);
        int half = 24;
        left.text = string.Join("\n", written.GetRange(0, Math.Min(half, written.Count)));
        // The left column holds the first 24 lines and the right one the rest: 30 lines split into
        // 24 and 6.
        right.text = written.Count > half ? string.Join("\n", written.GetRange(half, written.Count - half)) : "";
    }
}
