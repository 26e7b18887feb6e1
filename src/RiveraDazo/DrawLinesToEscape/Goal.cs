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
        // Of a single dog the card need not say how many came home.
        DrawLinesToEscapeEnter.Instance.goal = tags.Length > 1 ? tags.Length : 0;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (collision.collider.tag != DogTag) return;
        count++;
        if (num > 1) DrawLinesToEscapeEnter.Instance.reached = (int)count;
        if (count != num || FindObject<VirtoryCheck>().IsFail) return;
        home.Celebrate();
        DrawLinesToEscapeEnter.Instance.Success();
    }
}
