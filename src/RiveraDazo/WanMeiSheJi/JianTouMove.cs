namespace WanMeiSheJi;

/// <summary>An arrow on its way, which was decided when it was shot.</summary>
public class JianTouMove : Component
{
    const float PlayerSpeed = 1.5f, OtherSpeed = 1.6f;

    [NotStored] public List<Vector3> listweizhi = new();

    /// <summary>The next point of the way.</summary>
    [NotStored] public int xiaobiao;

    /// <summary>What the way ends on, if anything.</summary>
    [NotStored] public GameObject mubiao;

    /// <summary>The player's own.</summary>
    [NotStored] public bool _isWan;

    /// <summary>In tens of metres a second.</summary>
    [NotStored] public float speed = OtherSpeed;
    [NotStored] public bool move;

    /// <summary>It is on its way to somebody who still stands.</summary>
    public bool willFell => move && mubiao != null && mubiao.TryGetComponent(out Player fighter) && !fighter.isdie;

    public void OnStarMove(GameObject target, List<Vector3> waypoints, bool isPlayer)
    {
        (xiaobiao, mubiao, listweizhi, _isWan) = (0, target, waypoints, isPlayer);
        speed = isPlayer ? PlayerSpeed : OtherSpeed;
        Log.Info(isPlayer ? "-----------是玩家的子弹---" : "-----------是敌人的子弹---");
        // One without a way has nowhere to fly.
        move = waypoints.Count > 0;
        gameObject.SetActive(move);
    }

    public override void Update()
    {
        if (!move) return;
        Vector3 way = listweizhi[xiaobiao] - transform.position;
        way.y = 0;
        float step = speed * 10 * Clock.deltaTime, distance = way.magnitude;
        if (distance > 0.001f) transform.forward = way;
        if (distance >= step)
        {
            transform.position += way * (step / distance);
            return;
        }
        if (++xiaobiao < listweizhi.Count) return;
        (xiaobiao, move) = (0, false);
        gameObject.SetActive(false);
        if (_isWan) GameManager.Getinstance.isFly = false;
        // Once the level is decided, nobody falls any more: a winner stays on his feet.
        if (mubiao != null && GameManager.Getinstance.gametype) Hit();
    }

    void Hit()
    {
        Player fighter = mubiao.GetComponent<Player>();
        if (!mubiao.CompareTag("tag26"))
        {
            RenZhiScr hostage = mubiao.GetComponent<RenZhiScr>();
            if (fighter != null) fighter.Beattack();
            else if (hostage != null) hostage.Beattack();
        }
        else if (mubiao.name.Contains("jinzhan") && fighter != null) fighter.Beattack();
        else if (mubiao.name.Contains("boxzha")) mubiao.GetComponent<BaoZhaBox>().BombOver();
        else if (mubiao.name.Contains("xianjin2")) mubiao.GetComponent<JiguanJian>().OpengKai();
        // The arrow has gone; what it hit makes the sound.
        else SoundManager.Ins.PlaySoundByType((int)SoundType.dedang, false, null, 1);
    }
}
