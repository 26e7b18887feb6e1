namespace WanMeiSheJi;

/// <summary>Puts an archer where it stands.</summary>
public class ChanChuObj : Component
{
    /// <summary>0 the player's, 1 an archer, 2 one with several bows.</summary>
    public int dangqiantype;

    /// <summary>His number in the level's table.</summary>
    public int xuhao;

    public override void Start()
    {
        GameManager judge = GameManager.Getinstance;
        WanMeiSheJiLevelEnter panel = judge.leveinter;
        GameObject template = dangqiantype switch { 0 => panel.playermo, 1 => panel.jianshoumo, 2 => panel.dajianshoumo, _ => null };
        if (template == null) return;
        var archer = Copy(template, transform.position, transform.rotation, transform).GetComponent<Player>();
        if (dangqiantype == 1) archer.transform.localRotation = Rotation.identity;
        archer.Init(xuhao, false);
        archer.gameObject.SetActive(true);
        judge.Playerscr.Add(archer);
    }
}
