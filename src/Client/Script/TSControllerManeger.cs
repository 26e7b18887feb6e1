using System.Globalization;

namespace Ostrel.Script;

/// <summary>Owns the time scale: the game sets it, and a clip of a skill may multiply it for a while.</summary>
[ScriptSlots]
public class TSControllerManeger
{
    /// <summary>A clip is told to pause a little before its end.</summary>
    const float EndTolerance = 0.002f;

    static TSControllerManeger _instance;

    /// <summary>What the game asked for, also while a clip rules.</summary>
    float originTimeScale = 1;
    bool hasSaveOnce;
    double playableEndTime;

    /// <summary>The game's scale when the clip took over.</summary>
    float originTrackTimeScale = 1;

    public static TSControllerManeger Instance
    {
        get
        {
            if (_instance is null)
            {
                _instance = new TSControllerManeger();
                Host.ended += () => _instance = null;
            }
            return _instance;
        }
    }

    public void SetTimeScaleByGame(float timeScale)
    {
        if (!hasSaveOnce) Clock.timeScale = timeScale;
        originTimeScale = timeScale;
    }

    public float GetTimeScale() => Clock.timeScale;
    public float GetOriginTimeScale() => originTimeScale;

    public void ResetTimeScale()
    {
        originTrackTimeScale = Clock.timeScale = originTimeScale = 1;
        hasSaveOnce = false;
    }

    public void SetTimeScaleByTimelineTrack(float offsetTimeScale, double endTime)
    {
        originTrackTimeScale = originTimeScale;
        Clock.timeScale = originTimeScale * offsetTimeScale;
        playableEndTime = endTime;
        hasSaveOnce = true;
    }

    /// <summary>Whether a clip may take over.</summary>
    public bool TimeScaleIsEquals()
    {
        Log.Notice(string.Format(CultureInfo.InvariantCulture, "--------->{0}         {1}", Clock.timeScale, originTrackTimeScale));
        return Clock.timeScale == originTrackTimeScale;
    }

    public void ResetSaveTimeScale()
    {
        hasSaveOnce = false;
        Clock.timeScale = originTimeScale;
        playableEndTime = 0;
        originTrackTimeScale = 1;
    }

    /// <summary>Ends a clip's rule, unless something else has changed the scale meanwhile.</summary>
    public void ResetTimeScaleTrack(double endTime, float offset)
    {
        if (Clock.timeScale == originTrackTimeScale * offset && playableEndTime > 0 && playableEndTime > endTime - EndTolerance) ResetSaveTimeScale();
    }
}
