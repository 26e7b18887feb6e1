/*
 * Samples the frame rate in an endless coroutine that Awake starts, and keeps a bounded history
 * from which the averages are taken. Each round updates fps and the history, and writes the label
 * if showFps is set. On quitting, the average of the history goes into the preferences.
 */
using System.Collections;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Measures the frame rate once a second.</summary>
public abstract class FpsMgr<C> : VorqMonoSingleton<C, FpsMgr<C>> where C : ICopy
{
    /// <summary>
    /// With one sample a second, 601 of them cover about ten minutes, so averageFpsSinceStart looks
    /// back no further than that.
    /// </summary>
    const int Kept = 601, Enough = 30, Short = 5;
    const string AverageKey = "vorqgame_Fps";

    public int tarFps;
    public bool showFps;
    [NotStored] public int fps;
    [NotStored] public LinkedList<int> fpsList = new();
    int setFPsCounter;
    Label shown;

    public override void Awake()
    {
        if (C.setsFrameRate && tarFps > 29) Clock.targetFrameRate = tarFps;
        StartTask(Sample());
    }

    IEnumerator Sample()
    {
        while (true)
        {
            int frames = Clock.frameCount;
            float since = Clock.realtimeSinceStartup;
            yield return Wait.Seconds(1);
            // Dividing by the time really passed corrects for a wait that overruns: 45 frames in
            // 1.5 seconds give 30, not 45.
            fps = (int)MathF.Floor((Clock.frameCount - frames) / (Clock.realtimeSinceStartup - since));
            if (fpsList.Count >= Kept) fpsList.RemoveFirst();
            fpsList.AddLast(fps);
            if (++setFPsCounter > Short)
            {
                setFPsCounter = 0;
                OnLastFps(lastFps(Short, -1));
            }
            if (showFps) Show();
            else if (shown != null) shown.text = "";
        }
    }

    /// <summary>Every sixth sample: the average of the newest five.</summary>
    protected virtual void OnLastFps(int average) { }

    /// <summary>-1 before there is enough to tell.</summary>
    public int averageFpsSinceStart => fpsList.Count > Enough ? (int)fpsList.Average() : -1;

    /// <summary>
    /// More than count samples must be held: asked for 5, a list of 5 still gives defaultV, and a
    /// list of 6 gives the average of its newest five, cut to a whole number.
    /// </summary>
    public int lastFps(int count, int defaultV) => count >= fpsList.Count ? defaultV : (int)fpsList.TakeLast(count).Average();

    void Show()
    {
        if (shown == null)
        {
            var canvas = new GameObject("FPS", typeof(Canvas));
            canvas.transform.SetParent(transform, false);
            shown = new GameObject("Text", typeof(Label)).GetComponent<Label>();
            shown.transform.SetParent(canvas.transform, false);
            (shown.color, shown.alignment) = (new Color(0.29f, 1, 0.32f), Alignment.UpperRight);
            ((Rectangle)shown.transform).Stretch();
        }
        shown.fontSize = (int)(Screen.width * 0.045f);
        shown.text = "FPS: " + fps;
    }

    public override void OnApplicationQuit()
    {
        base.OnApplicationQuit();
        // With 30 samples or fewer the stored average stays as it was, which also keeps the -1 of
        // averageFpsSinceStart out of the preferences.
        if (fpsList.Count <= Enough) return;
        Preferences.SetInt(AverageKey, averageFpsSinceStart);
        fpsList.Clear();
        Preferences.Save();
    }
}
