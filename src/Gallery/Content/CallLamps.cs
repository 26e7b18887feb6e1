namespace Gallery;

/// <summary>Lights a lamp for each call that arrives, so that one sees what a template binds.</summary>
public class CallLamps : Component
{
    /// <summary>Gets the first lamp from the button, the second from the clip.</summary>
    public Image[] lamps;
    public Color lit = Color.yellow;

    public void Light(int lamp)
    {
        lamps[lamp].color = lit;
        lamps[lamp].transform.PunchScale(Vector3.one * 0.3f, 0.4f);
    }

    /// <summary>The clip calls this when the coin touches the ground.</summary>
    public void Landed() => Light(1);
}
