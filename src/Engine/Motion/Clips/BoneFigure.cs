namespace Engine;

/// <summary>
/// A flat figure of pictures on bones, in the world or on a canvas: plays its clips by name and turns, tints and sorts as one.
/// </summary>
[Requires(typeof(ClipPlayer))]
public sealed class BoneFigure : Component, IClipListener
{
    readonly List<(Component part, Color own)> parts = new();
    Color _color = Color.white;
    ClipPlayer _player;
    string running = "";

    /// <summary>Those that another one is faded in over; they still play.</summary>
    readonly List<string> fading = new();

    /// <summary>With the name of the clip: it starts; another one takes its place before its end; it plays no more.</summary>
    public event Action<string> began, interrupted, ended;

    /// <summary>After <see cref="ended"/>: nobody speaks of this pass of the clip any more.</summary>
    public event Action<string> released;

    /// <summary>A pass of the clip is complete.</summary>
    public event Action<string> completed;

    /// <summary>An event that is keyed in the clip.</summary>
    public event Action<ClipEvent> keyed;

    public ClipPlayer player => _player ??= GetComponent<ClipPlayer>();

    /// <summary>The clip that plays, or an empty text.</summary>
    public string current => running;

    /// <summary>During <see cref="keyed"/>: the clip that holds the event.</summary>
    public string speaking => player.moving;

    /// <summary>Speed of all its clips.</summary>
    public float speed { get => player.speed; set => player.speed = value; }

    /// <summary>Mirrored, so that it looks to the other side.</summary>
    public bool flipX
    {
        get => transform.localScale.x < 0;
        set
        {
            Vector3 scale = transform.localScale;
            scale.x = value ? -MathF.Abs(scale.x) : MathF.Abs(scale.x);
            transform.localScale = scale;
        }
    }

    /// <summary>Multiplied with the colours of its pictures.</summary>
    public Color color
    {
        get => _color;
        set
        {
            _color = value;
            Paint();
        }
    }

    /// <summary>In the world: its place among other things. On a canvas the tree decides.</summary>
    public int sortingOrder { get => Group.sortingOrder; set => Group.sortingOrder = value; }
    public string sortingLayerName { get => Group.sortingLayerName; set => Group.sortingLayerName = value; }

    SortingGroup Group => GetComponent<SortingGroup>() is { } there ? there : gameObject.AddComponent<SortingGroup>();

    public override void Awake()
    {
        running = player.current;
        player.began += Begin;
        player.passed += name => Tell(completed, name);
        player.ended += _ => End();
        player.covered += EndFaded;
        FindParts();
    }

    void FindParts()
    {
        if (parts.Count > 0) return;
        foreach (SpriteRenderer sprite in GetComponentsInChildren<SpriteRenderer>(true)) parts.Add((sprite, sprite.color));
        foreach (Graphic graphic in GetComponentsInChildren<Graphic>(true)) parts.Add((graphic, graphic.color));
    }

    /// <summary>Plays a clip from its start.</summary>
    /// <param name="clip">Its name.</param>
    /// <param name="times">Passes; 0 without end, -1 as the clip itself says.</param>
    /// <returns>Whether there is such a clip.</returns>
    public bool Play(string clip, int times = -1)
    {
        if (!player.HasClip(clip)) return player.Play(clip); // Which says so.
        player.Stop(clip);
        return player.Play(clip, times);
    }

    public void Stop()
    {
        player.Stop();
        while (fading.Count > 0) EndFaded(fading[0]);
        End();
    }

    void Begin(string clip)
    {
        // It begins anew while its last pass still fades.
        EndFaded(clip);
        if (running.Length > 0)
        {
            string before = running;
            Tell(interrupted, before);
            if (before != clip && player.IsPlaying(before)) fading.Add(before);
            else End();
        }
        running = clip;
        Tell(began, clip);
    }

    void End()
    {
        string over = running;
        running = "";
        if (over.Length > 0) TellEnd(over);
    }

    void EndFaded(string clip)
    {
        if (fading.Remove(clip)) TellEnd(clip);
    }

    void TellEnd(string over)
    {
        Tell(ended, over);
        Tell(released, over);
    }

    void Tell(Action<string> listeners, string clip) => Guard.Each(listeners, one => one(clip), this);

    void IClipListener.OnClipEvent(ClipEvent e) => Guard.Each(keyed, one => one(e), this);

    void Paint()
    {
        FindParts();
        foreach ((Component part, Color own) in parts)
            if (part is SpriteRenderer { destroyed: false } sprite) sprite.color = own * _color;
            else if (part is Graphic { destroyed: false } graphic) graphic.color = own * _color;
    }
}
