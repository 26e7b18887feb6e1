using System.Collections;
using Ostrel.Common;

namespace UI;

/// <summary>Writes a text character by character while a film plays, and fades it out later. Both run by the film's clock.</summary>
[ScriptSlots]
public class TypeWriter : Component
{
    public Label text;

    /// <summary>The language text to show; 0 is what the label holds.</summary>
    public int langID;

    /// <summary>Seconds for the whole text.</summary>
    public float textSpeed;
    public VideoPlayer player;

    /// <summary>When the film comes to these seconds, writing and fading begin.</summary>
    public float playTime, fadeTime;

    /// <summary>Seconds that the fading takes.</summary>
    public float fadeLength;

    /// <summary>The film's time in the last frame, and how far it came since.</summary>
    [NotStored] public double lastTime, deltaTime;

    /// <summary>The text, and how much of it the label shows.</summary>
    string whole, written;
    RunningTask writing, fading;

    public override void Awake()
    {
        if (player != null) player.began += Player_started;
    }

    public override void OnDestroy()
    {
        if (player != null) player.began -= Player_started;
    }

    public void Player_started(VideoPlayer source)
    {
        Play();
        Fade();
    }

    public void Play()
    {
        StopTask(writing);
        // A film that begins anew may find its text half written.
        string content = langID != 0 ? GameSchemeProxy.Lang.Get(langID, null, null) : text.text == written ? whole : text.text;
        writing = StartTask(PlayWork(content ?? ""));
    }

    public void Fade()
    {
        StopTask(fading);
        fading = StartTask(FadeWork(fadeLength));
    }

    public override void Update()
    {
        // A film that stands still stops the writing, too, and one that begins anew does not turn it back.
        deltaTime = player.isPlaying ? Math.Max(0, player.time - lastTime) : 0;
        lastTime = player.time;
    }

    public IEnumerator PlayWork(string content)
    {
        whole = content;
        text.text = written = "";
        while (player.time < playTime) yield return null;
        text.enabled = true;
        SetTextAlpha(1);
        double elapsed = 0;
        for (int shown = 0; shown < content.Length;)
        {
            if (elapsed >= textSpeed / content.Length)
            {
                elapsed = 0;
                text.text = written = content[..++shown];
                continue;
            }
            yield return null;
            elapsed += deltaTime;
        }
    }

    public IEnumerator FadeWork(float length)
    {
        while (player.time < fadeTime) yield return null;
        for (double elapsed = 0; elapsed < length; elapsed += deltaTime)
        {
            SetTextAlpha(1 - (float)elapsed / length);
            yield return null;
        }
        text.enabled = false;
    }

    public void SetTextAlpha(float alpha)
    {
        Color color = text.color;
        color.a = alpha;
        text.color = color;
    }
}
