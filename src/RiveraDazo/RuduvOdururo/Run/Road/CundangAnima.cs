namespace RuduvOdururoEnter;

/// <summary>The sign over a save point, which fades away.</summary>
public class CundangAnima : Component
{
    public Material material;

    /// <summary>Frames. Kept: it is not set back, so a sign shown again fades at once.</summary>
    public int t;

    public override void OnEnable() => material.color = Color.white;

    public override void Update()
    {
        if (!Player._instance.gameStart || material.color.a <= 0 || ++t < 30) return;
        material.color -= new Color(0, 0, 0, 0.02f);
    }
}
