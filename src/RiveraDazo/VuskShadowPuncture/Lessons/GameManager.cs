namespace VuskShadowPuncture;

/// <summary>Its flags say how far the lessons of levels 1 and 2 have come.</summary>
public partial class GameManager
{
    /// <summary>The pace to go back to after a lesson has stopped time.</summary>
    [NotStored] public float timeSc = 1;

    /// <summary>Level 1: the first throw is still to come, the weapon flies after it, and time has stood still once.</summary>
    [NotStored] public bool QZGuid, QZMove, QZTimePuase;

    /// <summary>Level 1: the leap has been taught; now a throw at the enemy is awaited.</summary>
    [NotStored] public bool QZOver, QZAttack, QZToWp;

    /// <summary>The finger shows its second move.</summary>
    [NotStored] public bool FingerTwo;

    /// <summary>Level 2: a throw at the enemy above is awaited; and that is over.</summary>
    [NotStored] public bool QZLEVEL2, QZLEVEL2Over;

    /// <summary>Level 2: that enemy.</summary>
    [NotStored] public GameObject QZTwoEnamy;
    SetEnvironment ev;

    /// <summary>The level has brought its own light. It is gone by the time that light ends.</summary>
    bool isLit;

    public new static GameManager Instance => (GameManager)RiveraDazo.Kits.Teleport.GameManager.Instance;

    protected override float successDelay => 1;

    protected override void Furnish(GameObject levelObject)
    {
        QZGuid = levelNum == 1;
        QZMove = !QZGuid;
        QZOver = QZAttack = QZToWp = QZTimePuase = QZLEVEL2 = QZLEVEL2Over = FingerTwo = false;
        timeSc = Clock.timeScale;
        ev = levelObject.GetComponent<SetEnvironment>();
        isLit = ev != null;
        if (isLit) ev.SetEnvironmentClass();
        else Log.Error("无设置");
    }

    public override void OnDestroy()
    {
        if (isLit) ev.ReSetEnvironmentClass();
        base.OnDestroy();
    }
}
