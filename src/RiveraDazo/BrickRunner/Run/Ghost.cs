namespace BrickRunnerEnter;

/// <summary>Leaves pictures of him behind while he slides.</summary>
public class Ghost : RiveraDazo.Kits.AfterImageTrail
{
    protected override bool isMoving => PlayerControl.instance != null && PlayerControl.instance.moveBoolIng;
}
