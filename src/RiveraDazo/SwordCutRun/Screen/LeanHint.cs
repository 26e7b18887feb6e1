namespace SwordCutRun;

/// <summary>While the hint's hand drags, the sword leans with it.</summary>
public class LeanHint : Component
{
    public override void LateUpdate() => Lean(transform.localPosition.x);

    public override void OnDisable()
    {
        if (GameMgr.Instance != null) Lean(0);
    }

    static void Lean(float dragged)
    {
        PlayerCtrl player = GameMgr.Instance.playerCtrl;
        player.sword.localEulerAngles = new Vector3(0, 0, -dragged * player.rotSpeed);
    }
}
