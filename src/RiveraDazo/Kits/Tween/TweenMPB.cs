/*
 * Writes the tweened vector into one named property of the renderer's block, while StateTween runs
 * the sides and the timing.
 */
namespace RiveraDazo.Kits.Tweening;

/// <summary>A value of its renderer's material, for this renderer alone.</summary>
public class TweenMPB : StateTween<Vector4>
{
    public enum ValueType { Float, Color, Vector }

    public ValueType valueType;
    public string valueName;
    public bool startState;

    readonly MaterialBlock mpb = new();

    public override void Start()
    {
        if (!ignoreStartState) ForceSetState(startState);
    }

    public override void SetValue(Vector4 value)
    {
        curValue = value;
        var renderer = GetComponent<Renderer>();
        // Loads what the renderer already carries, so that writing the block back keeps its other
        // properties.
        renderer.GetBlock(mpb);
        // Float takes x alone; Color and Vector both pass all four numbers.
        if (valueType == ValueType.Float) mpb.SetFloat(valueName, value.x);
        else mpb.SetColor(valueName, value);
        renderer.SetBlock(mpb);
    }

    protected override Tween Lead(Vector4 end, float seconds) => Tweens.To(() => curValue, SetValue, end, seconds);
}
