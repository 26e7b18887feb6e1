namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Keeps its object turned the same way in the world, whatever its parents do.</summary>
public class UIForwardDir : Component
{
    /// <summary>Degrees.</summary>
    public Vector3 angle;

    public override void Update() => transform.eulerAngles = angle;
}
