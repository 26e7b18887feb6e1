/*
 * Pairs an animator parameter's name, "Skill" unless changed, with a whole number.
 */
namespace Ostrel.Battle;

[ScriptSlots, Serializable]
public class AttachIntConfig : AnimAttachConfig
{
    public string animStr = "Skill";
    public int value;
}
