namespace DadorevUvurazEnter;

/// <summary>The picture of what the level asks for. Freed cubs fly there.</summary>
public class TargetIcon : Component
{
    /// <summary>In the order of the targets.</summary>
    public Sprite[] icons;
    int shown;

    public override void Start() => GetComponent<Image>().sprite = icons[(int)LevelData.GetTarget()];

    public override void Update()
    {
        if (LevelData.targetManager?.target is null || LevelData.GetTargetCount() == shown) return;
        shown = LevelData.GetTargetCount();
        if (shown > 0) transform.PunchScale(Vector3.one * 0.3f, 0.5f, 6);
    }
}
