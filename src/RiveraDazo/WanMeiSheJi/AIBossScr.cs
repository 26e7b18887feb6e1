namespace WanMeiSheJi;

/// <summary>One who shows nobody where he aims.</summary>
public class AIBossScr : Player
{
    public override void Start()
    {
        starRnum = transform.eulerAngles.y;
        RotatePlay(0);
    }

    public override void Update() { }
}
