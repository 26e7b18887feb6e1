namespace WanMeiSheJi;

/// <summary>Puts a crossbow where it stands.</summary>
public class ChanXianjing : Component
{
    /// <summary>It is awake from the start.</summary>
    public bool zidong;

    public override void Start()
    {
        Log.Info("产一个仙境-------------");
        Copy(GameManager.Getinstance.leveinter.xianjingmo, transform.position, transform.rotation, transform).GetComponent<JiguanJian>().iskai = zidong;
    }
}
