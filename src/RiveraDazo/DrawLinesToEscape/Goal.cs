namespace DrawLinesToEscape;

/// <summary>The level is won when as many dogs have touched it as there are.</summary>
/// <remarks>It counts touches: give it the tag that takes animals away, so that nobody touches it twice.</remarks>
public class Goal : Component
{
    const string DogTag = "tag2";

    public Home home;
    [NotStored] public GameObject[] tags;
    [NotStored] public float num, count;

    public override void Start()
    {
        tags = GameObject.FindAllWithTag(DogTag);
        num = tags.Length;
        // The card counts cats and mice too: they look out of the windows. Of a single animal it need not say how many came home.
        int all = FindObjects<Animal>().Length;
        DrawLinesToEscapeEnter.Instance.goal = all > 1 ? all : 0;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (DrawLinesToEscapeEnter.Instance.goal > 0 && collision.collider.GetComponent<Animal>() != null) DrawLinesToEscapeEnter.Instance.reached++;
        if (collision.collider.tag != DogTag) return;
        count++;
        if (count != num || FindObject<VirtoryCheck>().IsFail) return;
        home.Celebrate();
        DrawLinesToEscapeEnter.Instance.Success();
    }
}
