namespace DovoriDozezoriEnter;

/// <summary>Leaves pictures of the hero behind while he dashes.</summary>
public class Ghost : RiveraDazo.Kits.AfterImageTrail
{
    // In a pause none fades, so they would pile up on him.
    protected override bool isMoving => PlayerControl.instance != null && PlayerControl.instance.moveBoolIng && !PlayerControl.instance.stopBool;
}
