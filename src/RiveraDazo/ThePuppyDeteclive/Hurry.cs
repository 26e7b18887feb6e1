namespace ThePuppyDeteclive;

/// <summary>The time bar turns red towards its end.</summary>
public class Hurry : Component
{
    /// <summary>The last part of the bar, in which it changes.</summary>
    const float Part = 0.35f;

    public Image fill;
    public Color late = Color.red;
    Color usual;

    public override void Awake()
    {
        usual = fill.color;
        GetComponent<Slider>().onValueChanged.AddListener(_ => Paint());
    }

    void Paint() => fill.color = Color.Lerp(late, usual, GetComponent<Slider>().normalizedValue / Part) with { a = fill.color.a };
}
