/*
 * Pairs two settable clip names that start out as Idle and Run.
 */
namespace ThePuppyDeteclive;

[Serializable]
public class AnimationClipName
{
    public string Idle = "Idle", Run = "Run";
}
