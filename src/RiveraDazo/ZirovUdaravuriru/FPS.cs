/*
 * Averages the frame rate over each interval and writes it to the label on the same object, if
 * there is one.
 */
using System.Globalization;

namespace ZirovUdaravuriru;

/// <summary>Shows the frames of a second.</summary>
public class FPS : Component
{
    public float _updateInterval = 1;
    float _accum, _timeLeft;
    int _frames;
    string fpsFormat = "";
    Label shown;

    public override void Start()
    {
        _timeLeft = _updateInterval;
        shown = GetComponent<Label>();
    }

    public override void Update()
    {
        _timeLeft -= Clock.deltaTime;
        // Adds this frame's own rate: frames of 0.01 and 0.03 seconds at scale 1 give (100 +
        // 33.33) / 2 = 66.67.
        _accum += Clock.timeScale / Clock.deltaTime;
        _frames++;
        if (_timeLeft > 0) return;
        fpsFormat = string.Format(CultureInfo.InvariantCulture, "{0:F2}FPS", _accum / _frames);
        if (shown != null) shown.text = fpsFormat;
        _timeLeft = _updateInterval;
        _accum = _frames = 0;
    }
}
