/*
 * Puts subtitles on a label in time with a film. The player's began event leads through Play to
 * PlayWork, a coroutine that takes the lines in list order and compares the film's clock with each
 * one every frame. Play and Stop both call StopTasks before anything else, so that an earlier run
 * does not go on writing to the label.
 */
using System.Collections;

/// <summary>Shows the subtitles of a film while it plays.</summary>
[ScriptSlots]
public class SubtitlePlayer : Component
{
    public Label text;

    /// <summary>Milliseconds by which all subtitles come later.</summary>
    public int offset;
    public SubtitleData subtitle;

    /// <summary>Milliseconds in which each one comes and goes.</summary>
    public int fade = 100;
    public VideoPlayer player;

    public override void Awake()
    {
        if (player == null) return;
        player.began += Player_started;
        player.failed += Player_errorReceived;
    }

    public override void OnDestroy()
    {
        if (player == null) return;
        player.began -= Player_started;
        player.failed -= Player_errorReceived;
    }

    public void Player_started(VideoPlayer source) => Play(subtitle);
    public void Player_errorReceived(VideoPlayer source, string message) => Log.Error(message);

    public void Play(SubtitleData subtitle)
    {
        StopTasks();
        StartTask(PlayWork(subtitle));
    }

    public void Stop()
    {
        StopTasks();
        text.text = "";
    }

    public IEnumerator PlayWork(SubtitleData subtitle)
    {
        if (subtitle.font != null) (text.font, text.fontSize, text.style) = (subtitle.font, subtitle.fontSize, subtitle.fontStyle);
        foreach (SubtitleData.Data line in subtitle.data)
        {
            int start = offset + line.start, end = offset + line.end;
            // A line whose end has passed falls through without waiting a frame, so a late start
            // catches up at once. Lines must be in order of time, as each holds back those after
            // it.
            for (bool shown = false; Now < end;)
            {
                if (!shown && Now >= start)
                {
                    text.text = line.text;
                    shown = true;
                }
                SetAlpha(AlphaAt(Now, start, end));
                yield return null;
            }
            text.text = "";
        }
    }

    int Now => (int)(player.time * 1000);

    float AlphaAt(int now, int start, int end)
    {
        if (now < start) return 0;
        // With a fade of 100 and a line from 1000 to 3000, alpha is 0.5 at 1050 and at 2950, and 1
        // between 1100 and 2900.
        return fade <= 0 ? 1 : Maths.Clamp01(MathF.Min(now - start, end - now) / fade);
    }

    void SetAlpha(float alpha)
    {
        Color color = text.color;
        color.a = alpha;
        text.color = color;
    }
}
