/// <summary>Shows whether outlines work.</summary>
public class TestTmpOutline : Component
{
    public override void Start()
    {
        RichLabel label = GetComponent<RichLabel>();
        (label.outlineColor, label.outlineWidth) = (Color.blue, 1);
    }
}
