namespace WanMeiSheJi;

/// <summary>Puts a hostage where it stands.</summary>
public class ChanRenZhi : Component
{
    /// <summary>She walks from here to each of them, and back.</summary>
    public List<GameObject> dianobgs = new();

    public override void Start()
    {
        GameManager judge = GameManager.Getinstance;
        var hostage = Copy(judge.leveinter.renzhimo, transform.position, transform.rotation, transform).GetComponent<RenZhiScr>();
        judge.Renzhiscr.Add(hostage);
        hostage.Onset([transform.position, .. dianobgs.Select(point => point.transform.position)]);
    }
}
