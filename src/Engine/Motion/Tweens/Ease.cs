namespace Engine;

/// <summary>How a tween runs between its ends. The numbers stand in level tables.</summary>
public enum Ease
{
    Linear, SineIn, SineOut, SineInOut, QuadIn, QuadOut, QuadInOut, CubicIn, CubicOut, CubicInOut,
    QuartIn, QuartOut, QuartInOut, QuintIn, QuintOut, QuintInOut, ExpoIn, ExpoOut, ExpoInOut,
    CircIn, CircOut, CircInOut, ElasticIn, ElasticOut, ElasticInOut, BackIn, BackOut, BackInOut,
    BounceIn, BounceOut, BounceInOut,
    /// <summary>The tween's own curve.</summary>
    Custom,
    InFlash, OutFlash,
}
