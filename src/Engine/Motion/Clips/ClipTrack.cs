namespace Engine;

/// <summary>One field of one object below the animated one, over time: a curve, or steps for pictures and other objects.</summary>
[Serializable]
public sealed class ClipTrack
{
    [Serializable]
    public struct Step { public float time; public EngineObject value; }

    /// <summary>The way to the child; empty for the animated object itself.</summary>
    public string path = "";

    /// <summary>The component's class name, or "GameObject" for the switch "active".</summary>
    public string component = "Transform";

    /// <summary>A property or field, with a part of it after a dot: "at.x", "turn.z", "color.a".</summary>
    public string field = "";
    public Curve curve = new();
    public List<Step> steps = new();

    internal EngineObject StepAt(float time)
    {
        EngineObject value = null;
        foreach (Step step in steps)
        {
            if (step.time > time && value is not null) break;
            value = step.value;
        }
        return value;
    }
}
