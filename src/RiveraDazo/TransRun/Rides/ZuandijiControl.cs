/*
 * Moves like any ride but with its own pull, and breaks each BlockItem whose trigger contact it
 * gets.
 */
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>A drill: breaks rocks and boxes on its way.</summary>
public class ZuandijiControl : PlayerControl
{
    public override EPlayerType CurPlayerType => EPlayerType.Zuandiji;

    /// <summary>
    /// Off the ground it is pulled half as hard again as on it, except on shores and slopes.
    /// </summary>
    protected override void AddGravity(RoadItem roadItem) => Fall(roadItem.CurRoadType switch
    {
        ERoadType.PoolSteep => 0.1f,
        ERoadType.Slope => 0.7f,
        _ => IsGrounded(0.3f) ? 1 : 1.5f,
    });

    public override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGetComponent(out BlockItem block)) return;
        if (CurControlType == EControlType.Player)
        {
            // Rivals break blocks too, but without this sound.
            if (block.CurBlockType == EBlockType.WoodBox) SoundManager.Instance.PlayWoodDestroy();
            else SoundManager.Instance.PlayRockDestroy();
        }
        block.PlayBrokenEffect();
    }
}
