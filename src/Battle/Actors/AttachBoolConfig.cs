/*
 * Names an animator flag and the value AttackMove.Aim gives it before working out the target.
 */
namespace Ostrel.Battle;

[ScriptSlots, Serializable]
public class AttachBoolConfig : AnimAttachConfig
{
    public string animStr = "CanMove";
    public bool animBool;
}
