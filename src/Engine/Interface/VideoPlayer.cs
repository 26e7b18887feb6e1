namespace Engine;

/// <summary>Stands for a film: a clock that shows still pictures one after another, each equally long.</summary>
public sealed class VideoPlayer : Component
{
    /// <summary>In seconds.</summary>
    public float length;
    public List<Sprite> pictures = new();

    /// <summary>Shows the pictures; without one only the time passes.</summary>
    public Image screen;
    public bool playFromStart = true;
    public bool loop;

    public event Action<VideoPlayer> began, ended;
    public event Action<VideoPlayer, string> failed;

    /// <summary>How many seconds have played.</summary>
    public double time { get; set; }
    public bool isPlaying { get; private set; }

    public override void Start()
    {
        if (playFromStart) Play();
    }

    /// <summary>Begins, also after the end, or goes on after a pause.</summary>
    public void Play()
    {
        if (isPlaying) return;
        if (length <= 0)
        {
            Guard.Each(failed, one => one(this, "The film '" + name + "' has no length"), this);
            return;
        }
        isPlaying = true;
        if (time >= length) time = 0;
        Show();
        if (time == 0) Guard.Each(began, one => one(this), this);
    }

    public void Pause() => isPlaying = false;

    public void Stop()
    {
        isPlaying = false;
        time = 0;
    }

    public override void Update()
    {
        if (!isPlaying) return;
        time += Clock.deltaTime;
        if (time >= length)
        {
            isPlaying = loop;
            time = loop ? time % length : length;
            Guard.Each(ended, one => one(this), this);
        }
        Show();
    }

    void Show()
    {
        if (screen != null && pictures.Count > 0) screen.sprite = pictures[Math.Min((int)(time / length * pictures.Count), pictures.Count - 1)];
    }
}
