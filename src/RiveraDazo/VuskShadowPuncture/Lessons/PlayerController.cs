namespace VuskShadowPuncture;

/// <summary>Time almost stands while he aims. Some of his leaps are part of a lesson.</summary>
public partial class PlayerController
{
    /// <summary>From this height on he sees whom level 2 points at.</summary>
    const float LessonHeight = 18;

    /// <summary>The pace at the last press; it is asked in each frame.</summary>
    [NotStored] public float timeScaleNum;

    static GameManager lessons => GameManager.Instance;
    static GamePanel panel => (GamePanel)lessons.gamePanel;

    protected override float dollGone => 0.15f;
    protected override float recoil => 0;

    public override void OnInputMouseDown(bool isDown)
    {
        timeScaleNum = Clock.timeScale;
        base.OnInputMouseDown(isDown);
    }

    protected override bool MayPress() => lessons.levelNum != 1 || !lessons.QZMove;

    protected override void Pressed()
    {
        if (Clock.timeScale != 0 || lessons.levelNum != 1 || lessons.QZOver) return;
        lessons.QZOver = lessons.QZAttack = true;
        panel.Guide.Repeat();
    }

    /// <summary>A throw of level 1 went astray.</summary>
    internal void TryAgain()
    {
        // No press counts until he has it back.
        lessons.QZMove = true;
        TakeBack(() =>
        {
            lessons.QZMove = false;
            if (lessons.QZOver)
            {
                lessons.QZAttack = true;
                Clock.timeScale = 0;
            }
            else lessons.QZGuid = true;
            panel.Guide.Repeat();
        });
    }

    protected override void Caught() => weaponCtrl.rig.velocity *= 0.5f;

    protected override void Arrived()
    {
        base.Arrived();
        if (!isStartGame || lessons.levelNum != 2 || transform.position.y < LessonHeight || lessons.QZLEVEL2Over) return;
        // No lesson stops a throw that is on its way.
        if (!isHoldWeapon && weaponCtrl.rig.velocity.magnitude > Thrown) return;
        Clock.timeScale = 0;
        lessons.QZLEVEL2 = lessons.FingerTwo = true;
        panel.ShowArrowTwo();
        panel.ReStratGuide();
    }

    public override void OnInputMouseKeepDown(bool isDown)
    {
        if (Holds(isDown) && Clock.timeScale != 0) Clock.timeScale = 0.1f;
        base.OnInputMouseKeepDown(isDown);
    }

    public override void OnInputMouseUp(bool isUp)
    {
        if (Holds(isUp))
        {
            if (lessons.QZAttack) panel.Guide.HideGuid();
            Clock.timeScale = timeScaleNum;
        }
        base.OnInputMouseUp(isUp);
        // He waits in the air for how the lesson's throw ends.
        if (isStartGame && panel.Guide.isWatching && lessons.QZOver && !parentRig.isKinematic) Hang();
    }
}
