namespace ZizedOzoziru.UiKit;

/// <summary>A movement of an element that code starts. Several can play at once.</summary>
[Serializable]
public sealed class UiTransition
{
    public string name = "";
    public Clip clip;

    ClipPlayer player;
    Action done;

    public bool playing => player.isPlaying;

    /// <summary>Plays it from its beginning.</summary>
    /// <param name="done">Called when it has come to its end by itself.</param>
    public void Play(Action done = null)
    {
        player.Stop();
        this.done = done;
        player.Play();
    }

    public void Stop() => player.Stop();

    internal void Take(GameObject element)
    {
        player = element.AddComponent<ClipPlayer>();
        (player.playOnEnable, player.clip) = (false, clip);
        player.ended += _ => done?.Invoke();
    }
}
