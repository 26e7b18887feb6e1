namespace Ostrel.Battle;

/// <summary>Dims the stage while a skill plays, but for some actors.</summary>
[ScriptSlots]
public class EpisodeDim : Episode
{
    public enum Operation { Unknown, Dim, Light }

    public uint caster;
    public uint[] targetIdList;
    public Operation operation;
}
