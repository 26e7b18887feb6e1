namespace DrawBallWay;

/// <summary>Stars along a wave between the obstacles: whoever wants them draws up and down. They decide nothing.</summary>
public class Stars : Component
{
    /// <summary>Metres: to the first one, from one to the next, before the finish, and around each obstacle.</summary>
    const float First = 26, Apart = 9, Last = 12, Clear = 5;

    /// <summary>The wave: its middle, how far it leaves that, and its length. No slope is too steep for the ball.</summary>
    const float Middle = 14, Height = 8, Length = 90;

    [Stored("template")] GameObject template;
    [Stored("count")] Label count;
    [Stored("chime")] SoundSource chime;
    [Stored("burst")] GameObject burst;
    readonly List<Star> all = new();
    int taken;

    public void Place(int level, float finish)
    {
        Obstacle[] obstacles = GetComponentsInChildren<Obstacle>();
        for (float x = First; x < finish - Last; x += Apart)
        {
            var at = new Vector3(x, Middle + Height * MathF.Sin(x / Length * MathF.Tau + level * 2), 0);
            if (obstacles.Any(one => Vector2.Distance(one.transform.position, at) < Clear)) continue;
            Star star = Copy(template, at, Rotation.identity, transform).GetComponent<Star>();
            star.stars = this;
            all.Add(star);
        }
        Return();
    }

    /// <summary>For another try.</summary>
    public void Return()
    {
        foreach (Star star in all) star.gameObject.SetActive(true);
        taken = 0;
        Show();
    }

    void Show()
    {
        (DrawBallWayEnter.Instance.stars, DrawBallWayEnter.Instance.allStars) = (taken, all.Count);
        count.text = taken + "/" + all.Count;
    }

    /// <summary>Each rings a little higher than the one before.</summary>
    public void Take(Star star)
    {
        star.gameObject.SetActive(false);
        taken++;
        Show();
        chime.pitch = 1 + MathF.Min(taken, 12) * 0.06f;
        chime.Play();
        Destroy(Copy(burst, star.transform.position, Rotation.identity, transform), 1);
    }
}
