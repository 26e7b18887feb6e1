using System.Globalization;

namespace BallSmash;

/// <summary>The background: two colours that can fade to two others.</summary>
public class BGColor : Component
{
    public static BGColor Instance;

    [NotStored] public Material _mat;
    [NotStored] public Color _c1, _c2, _cNew1, _cNew2;

    /// <summary>What is left of the fade, and all of it, in seconds.</summary>
    [NotStored] public float _timeUpdate, _lengthTime;

    public override void Awake()
    {
        Instance = this;
        _mat = GetComponent<Renderer>().material;
        ChangeColor(Color.red, Color.black, 0);
    }

    public void Init() { }

    public void SetColor(Color c1, Color c2)
    {
        if (_mat == null) return;
        _mat.SetColor("_Color0", c1);
        _mat.SetColor("_Color1", c2);
    }

    public void ChangeColor(Color c1, Color c2, float time)
    {
        (_cNew1, _cNew2) = (c1, c2);
        _timeUpdate = _lengthTime = time;
        if (time == 0) Arrive();
    }

    void Arrive()
    {
        (_c1, _c2) = (_cNew1, _cNew2);
        SetColor(_c1, _c2);
    }

    public void RandColor()
    {
        // Kept: the number is drawn, and the colours are always the same.
        Chance.Range(0, 999);
        ChangeColor(GetC1(), GetC2(), 2);
    }

    public Color GetC1() => Color.red;
    public Color GetC2() => Color.black;

    /// <param name="text">Like "#ff8800", "0xff8800" or with two more digits for the opacity.</param>
    public Color HexToColor(string text)
    {
        string digits = text.Replace("0x", "").Replace("#", "");
        byte Part(int i) => byte.Parse(digits.AsSpan(i, 2), NumberStyles.HexNumber);
        return new Color32(Part(0), Part(2), Part(4), digits.Length == 8 ? Part(6) : (byte)255);
    }

    public override void Update()
    {
        if (_timeUpdate <= 0) return;
        float share = _lengthTime == 0 ? 0 : 1 - Maths.Clamp01(_timeUpdate / _lengthTime);
        SetColor(Color.Lerp(_c1, _cNew1, share), Color.Lerp(_c2, _cNew2, share));
        _timeUpdate -= Clock.deltaTime;
        if (_timeUpdate <= 0) Arrive();
    }
}
