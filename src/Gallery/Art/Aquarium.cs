/*
 * Shows eight fish at once and leads them through the same moves in step. Start sets up the
 * camera, places a copy of each fish and collects the animators; then the task Feed sets their
 * parameters in an endless round of 4.2 seconds.
 */
namespace Gallery;

/// <summary>All fish of the art kit, with their plan: they swim, open their mouths, snap, and sip.</summary>
public sealed class Aquarium : Demo
{
    static readonly string[] kinds = ["small", "clown", "tang", "puffer", "angler", "barracuda", "shark", "whale"];

    readonly List<Animator> fish = new();

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.orthographic = true;
        camera.orthographicSize = 8;
        camera.backgroundColor = Palette.Get("teal-light");
        camera.transform.position = new Vector3(0, 0, -10);
        for (int i = 0; i < kinds.Length; i++)
        {
            GameObject one = Copy(Resources.Load<GameObject>("gallery/fish/" + kinds[i]));
            // The first five stand in two columns at x -2 and 2, with i / 2 cut to a whole row:
            // heights 6.4, 3.8 and 1.2. The last three lie below one another at -1.2, -3.55 and
            // -5.9.
            one.transform.position = i < 5 ? new Vector3(i % 2 * 4 - 2, 6.4f - i / 2 * 2.6f, 0) : new Vector3(0.3f, -1.2f - (i - 5) * 2.35f, 0);
            fish.Add(one.GetComponent<Animator>());
        }
        // Started last, when the list is full: Feed walks through it while it runs.
        StartTask(Feed());
    }

    System.Collections.IEnumerator Feed()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            foreach (Animator one in fish) one.SetBool("Open", true);
            yield return Wait.Seconds(0.6f);
            foreach (Animator one in fish) one.SetBool("Open", false);
            yield return Wait.Seconds(1);
            foreach (Animator one in fish) one.SetBool("IsBubble", true);
            yield return Wait.Seconds(1);
            foreach (Animator one in fish) one.SetBool("IsBubble", false);
            yield return Wait.Seconds(0.6f);
            foreach (Animator one in fish) one.Play("Switch");
        }
    }
}
