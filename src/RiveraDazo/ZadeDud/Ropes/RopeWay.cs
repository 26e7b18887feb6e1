namespace RiveraDazo.ZadeDud;

/// <summary>Shows where he would swim, as a string of bubbles: before a rope is let go, and until he has passed them.</summary>
public class RopeWay : Component
{
    /// <summary>Between two bubbles, and how near he swallows one.</summary>
    const float Apart = 0.25f, Gulp = 0.3f;

    /// <summary>A wave runs along them: so many bubbles a second, so many from crest to crest.</summary>
    const float Haste = 14, Wave = 9;

    public SpriteRenderer bubble;
    readonly List<SpriteRenderer> bubbles = [];
    int count;

    /// <param name="route">From point to point of the grid; null hides it.</param>
    public void Show(List<Vector2> route)
    {
        count = 0;
        if (route is not null)
            foreach ((Vector2 from, Vector2 to) in route.Zip(route.Skip(1)))
                for (float gone = Apart; gone <= Vector2.Distance(from, to); gone += Apart) Put(Vector2.MoveTowards(from, to, gone));
        for (int i = 0; i < bubbles.Count; i++) bubbles[i].gameObject.SetActive(i < count);
    }

    void Put(Vector2 place)
    {
        if (count == bubbles.Count) bubbles.Add(Copy(bubble, transform));
        bubbles[count++].transform.position = place;
    }

    /// <summary>He has come here. In a bend he cuts the corner: what lies behind goes, too.</summary>
    public void Pass(Vector2 place)
    {
        int here = bubbles.FindLastIndex(one => one.gameObject.activeSelf && Vector2.Distance(one.transform.position, place) < Gulp);
        for (int i = 0; i <= here; i++) bubbles[i].gameObject.SetActive(false);
    }

    public override void Update()
    {
        for (int i = 0; i < count; i++)
        {
            float crest = 0.5f + 0.5f * MathF.Cos((i - Clock.time * Haste) * MathF.Tau / Wave);
            bubbles[i].transform.localScale = Vector3.one * (0.75f + 0.45f * crest);
        }
    }
}
