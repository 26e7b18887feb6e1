namespace DovoriDozezoriEnter;

/// <summary>Leaves pictures of the hero behind while he dashes.</summary>
public class Ghost : RiveraDazo.Kits.AfterImageTrail
{
    protected override bool isMoving => PlayerControl.instance != null && PlayerControl.instance.moveBoolIng;
}
