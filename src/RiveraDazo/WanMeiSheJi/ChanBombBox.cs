namespace WanMeiSheJi;

/// <summary>Puts a box that bursts where it stands.</summary>
public class ChanBombBox : Component
{
    public override void Start() => Copy(GameManager.Getinstance.leveinter.bombBoxmo, transform.position, transform.rotation, transform);
}
