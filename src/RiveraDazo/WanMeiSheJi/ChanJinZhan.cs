namespace WanMeiSheJi;

/// <summary>Puts a guard where it stands, or their chief.</summary>
public class ChanJinZhan : Component
{
    public bool isboss;

    public override void Start()
    {
        GameManager judge = GameManager.Getinstance;
        var guard = Copy(isboss ? judge.leveinter.jinzhanbossmo : judge.leveinter.jinzhanmo, transform.position, transform.rotation, transform).GetComponent<Player>();
        guard.Init(0, isboss);
        judge.Playerscr.Add(guard);
    }
}
