/*
 * Plays a room's sound whenever its object is enabled, chosen by type; a value without a case of
 * its own gets TurnRoom.
 */
namespace RuduvOdururoEnter;

/// <summary>Greets whoever opens a page.</summary>
public class BottomBtnSound : Component
{
    public Enums.BottomBtnSound type;

    public override void OnEnable() => SoundManager.Instance.Play(type switch
    {
        Enums.BottomBtnSound.DressBtn => SoundId.SkinRoom,
        Enums.BottomBtnSound.MainBtn => SoundId.MainRoom,
        Enums.BottomBtnSound.GunBtn => SoundId.GunRoom,
        _ => SoundId.TurnRoom,
    });
}
