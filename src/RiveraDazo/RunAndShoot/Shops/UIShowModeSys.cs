/*
 * Other code reaches this component through Instance, which is null until Awake has run; a caller
 * of CreateBossSuitTrail gets null both as the result and in avatarCtr.
 */
namespace RunAndShootEnter;

/// <summary>Shows the hero on a stage of his own.</summary>
public class UIShowModeSys : Component
{
    public static UIShowModeSys Instance;

    public override void Awake() => Instance = this;

    public void SetSinComponent(SkinBaseItem.SkinType type) { }
    public void SetPlayerModeAction() { }
    public void PlayResultModeAnimation(bool isPassLevel) { }

    public GameObject CreateBossSuitTrail(SkinDataId dataId, out AvatarControl avatarCtr)
    {
        avatarCtr = null;
        return null;
    }
}
