namespace GoodMiner;

/// <summary>A message that goes by itself.</summary>
public class Alert : UIMonoBehaviour
{
    const float Seconds = 2, LeastWidth = 500, GreatestShare = 0.56f;

    public GameObject background;
    public Label info;

    public override void Init(object param)
    {
        base.Init(param);
        info.text = param as string ?? "";
        var shape = (Rectangle)background.transform;
        float width = info.preferredWidth;
        width = width < LeastWidth ? LeastWidth : MathF.Min(width, Screen.width * GreatestShare);
        shape.sizeDelta = new Vector2(width, shape.sizeDelta.y);
    }

    public override void Start() => StartOnceTimer(_ => Close(), Seconds);
}
