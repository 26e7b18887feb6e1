namespace Ostrel.Battle;

/// <summary>A parameter to set on an animator.</summary>
[ScriptSlots, Serializable]
public class AnimAttachConfig;
