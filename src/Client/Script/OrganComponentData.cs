/// <summary>One part of what an organ does.</summary>
[Serializable, ScriptSlots]
public class OrganComponentData
{
    /// <summary>The label of <see cref="data"/>: run parameters.</summary>
    public const string tips = "运行参数";

    public string componentType = "Unknown";

    /// <summary>Parameters, in a form that the scripts define.</summary>
    public string data;
}
