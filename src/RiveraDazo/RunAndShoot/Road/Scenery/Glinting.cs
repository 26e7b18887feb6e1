/*
 * Pulses the emission colour of a material between two brightnesses. Start checks the settings and
 * fetches the material; until it has one, StartGlinting and StopGlinting do nothing. Those two
 * switch the shader keyword and the Glint task together, and the task rewrites the colour each
 * frame. A glow ends by itself only while a caller keeps running UpdateGlint, which uses up
 * glintingTime.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Lets a thing glow brighter and darker.</summary>
public class Glinting : Component
{
    public Color color = new(1, 0, 1, 1);
    public float minBrightness, maxBrightness = 0.5f;

    /// <summary>Sweeps a second.</summary>
    public float rate = 1;
    public bool _autoStart;
    public float _h, _s, _v, _deltaBrightness;
    Renderer _renderer;
    Material _material;
    public string _keyword = "_EMISSION", _colorName = "_EmissionColor";
    RunningTask _glinting;
    public float glintingTime = 0.1f;
    public bool isGlint;

    public override void Start()
    {
        CheckValues();
        _renderer = GetComponent<Renderer>();
        if (_renderer == null) return;
        _material = _renderer.material;
        if (_autoStart) StartGlinting();
    }

    void CheckValues()
    {
        if (minBrightness is < 0 or > 1) Reset(ref minBrightness, 0, "最低亮度超出取值范围[0, 1]，已重置为0。");
        if (maxBrightness is < 0 or > 1) Reset(ref maxBrightness, 1, "最高亮度超出取值范围[0, 1]，已重置为1。");
        // Comes after the range checks and catches equal values too: 0.7 and 0.5 are each in
        // range, yet end as 0 and 1.
        if (minBrightness >= maxBrightness)
        {
            maxBrightness = 1;
            Reset(ref minBrightness, 0, "最低亮度[MinBrightness]必须低于最高亮度[MaxBrightness]，已分别重置为0/1！");
        }
        if (rate is < 0.2f or > 30) Reset(ref rate, 1, "闪烁频率超出取值范围[0.2, 30.0]，已重置为1.0。");
        Prepare();
    }

    static void Reset(ref float value, float to, string why)
    {
        value = to;
        Log.Error(why);
    }

    void Prepare()
    {
        color.ToHsv(out _h, out _s, out _v);
        _deltaBrightness = maxBrightness - minBrightness;
    }

    public void StartGlinting()
    {
        if (_material == null) return;
        _material.EnableKeyword(_keyword);
        // Two running tasks would both step _v, so the old one goes first.
        StopTask(_glinting);
        _glinting = StartTask(Glint());
        (isGlint, glintingTime) = (true, 0.1f);
    }

    public void StopGlinting()
    {
        if (_material == null) return;
        _material.DisableKeyword(_keyword);
        StopTask(_glinting);
        isGlint = false;
    }

    /// <summary>For whoever lets it glow for a moment.</summary>
    public void UpdateGlint()
    {
        if (isGlint && (glintingTime -= Clock.deltaTime) <= 0) StopGlinting();
    }

    IEnumerator Glint()
    {
        // Takes up a colour or limits changed since the last start; rate alone is read anew in
        // each step.
        Prepare();
        _v = minBrightness;
        for (bool isRising = true; ;)
        {
            // A sweep lasts 1 / rate seconds: from 0 to 0.5 at rate 2, _v gains 1 a second and
            // turns after half a second, at most one step past the limit.
            _v += (isRising ? _deltaBrightness : -_deltaBrightness) * Clock.deltaTime * rate;
            isRising = isRising ? _v <= maxBrightness : _v <= minBrightness;
            _material.SetColor(_colorName, Color.FromHsv(_h, _s, _v));
            yield return null;
        }
    }
}
