namespace Ostrel.Script;

[ScriptSlots]
public class UtilityExtend
{
    /// <summary>Scripts set it to behave as in the editor.</summary>
    public static bool isVelderSimulateEditor;

    /// <summary>Room for scripts; nothing else reads it.</summary>
    public static Dictionary<string, object> gameConfig;

    public static bool IsInEditor() => isVelderSimulateEditor || Utility.IsInEditor();
}
