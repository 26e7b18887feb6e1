namespace RunAndShootEnter;

/// <summary>On a monster that strikes only who is near: it comes to a hero who stands and waits.</summary>
public class WalksUp : Component
{
    public Monster monster;
    public Clip walk;

    /// <summary>Metres from the hero where it stops: a little nearer than its blow reaches.</summary>
    public float reach = 7.5f;
    public float speed = 8;

    /// <summary>Seconds that he has to stand first: who fights on is left alone.</summary>
    public float patience = 2;
    float waited;
    bool isWalking;

    /// <summary>Whom a boss has called stays where it was called: those who walked up would fall to quick taps alone.</summary>
    public override void Start() => enabled = SceneGen.Instance.GetRoadType != RoadType.Boss;

    public override void Update()
    {
        PlayerController hero = PlayerController.Instance;
        if (!GameMgr.Instance.isPlaying || monster.isDie || hero == null) return;
        float ahead = transform.position.z - hero.mTrans.position.z;
        // He sees its side from that far, not its middle.
        bool isWaitedFor = hero.forwardMode == PlayerController.ForwardMode.Idle && ahead > reach && ahead < hero.stopLength + 2;
        waited = isWaitedFor ? waited + Clock.deltaTime : 0;
        bool isStriking = monster.anim.IsPlaying("Attack");
        if (isWalking != (waited > patience && !isStriking))
        {
            isWalking = !isWalking;
            if (!isStriking) monster.anim.CrossFade(isWalking ? walk.name : monster.attackEndClip.name, 0.2f);
        }
        if (isWalking) transform.position += Vector3.back * (speed * Clock.deltaTime);
    }
}
