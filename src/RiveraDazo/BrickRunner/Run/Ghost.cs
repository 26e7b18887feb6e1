namespace BrickRunnerEnter;

/// <summary>Leaves pictures of him behind while he slides.</summary>
public class Ghost : RiveraDazo.Kits.AfterImageTrail
{
    protected override bool isMoving => PlayerControl.instance is var he && he != null && he.moveBoolIng && !he.dieBool;
}
