using LastPiecesEnter;

namespace Games.Tests;

/// <summary>Aims the ship's gun by drags, as a player does, and shoots. His hand misses a little.</summary>
public sealed class TowerGunner(HeadlessHost host, Hand hand, int shaking = 2)
{
    /// <summary>So far a finger misses for each step of its shaking.</summary>
    const int FingerPixels = 4;

    int waited;
    readonly Random random = new(5 + shaking);

    public static IEnumerable<PieceItemView> standing => PlayerMgr.Instance.Tower.pieces.Where(piece => piece.Isvalid() && !piece.IsPass());

    public bool canShoot => BattleMgr.Instance.State == BattleState.Game && PlayerMgr.Instance.IsCtrl;

    public void Start()
    {
        host.Step(20);
        hand.Tap(new Vector2(540, 700), after: 20);
    }

    /// <summary>Drags the mark to a place of the world, and lets go.</summary>
    public void Shoot(Vector3 at)
    {
        Vector3 shown = Camera.main.WorldToScreenPoint(at);
        // What flies off may be out of sight.
        var to = new Vector2(Math.Clamp(MathF.Round(shown.x), 20, Screen.width - 20), Math.Clamp(MathF.Round(shown.y), 20, Screen.height - 20));
        to += new Vector2(random.Next(-shaking, shaking + 1), random.Next(-shaking, shaking + 1)) * FingerPixels;
        hand.Drag(to - new Vector2(0, 200), to, frames: 12);
    }

    /// <summary>Where a player would shoot: at powder that he sees, else at the piece that has most others around it.</summary>
    public static Vector3 Choose(IReadOnlyList<PieceItemView> all)
    {
        Vector3 eye = Camera.main.transform.position;
        PieceItemView[] seen = [.. all.Where(p => Physics.Raycast(new Ray(eye, p.Root.position - eye), out RayHit hit, 800, 1 << Layers.Number("L12")) && hit.gameObject == p.Root.gameObject)];
        PieceItemView best = (seen.Length > 0 ? seen : all).MaxBy(p => all.Sum(other => MathF.Max(0, 1 - Vector3.Distance(p.Root.position, other.Root.position) / 30)) + (p.Root.tag == "TNT" ? 100 : 0));
        return best.Root.position;
    }

    /// <summary>One move of a whole play: begins, waits for control and until nothing moves, or shoots.</summary>
    /// <param name="aim">Where to; null touches without aiming.</param>
    public void Move(Func<Vector3?> aim)
    {
        if (GameStateMgr.Instance.curState == GameState.Main) Start();
        else if (!canShoot || !PlayerMgr.Instance.Tower.IsPieceStatic() && waited++ < 200) host.Step();
        else
        {
            waited = 0;
            if (aim() is { } at) Shoot(at);
            else hand.Tap(new Vector2(540, 500));
        }
    }
}
