namespace VuskShadowPuncture;

/// <summary>Its finger shows what the lesson wants next, also while time stands.</summary>
public partial class GuidePanel
{
    /// <summary>As high the weapon of level 1 flies before time stands still.</summary>
    const float LessonHeight = 8.5f;

    Tween fingerSq;

    /// <summary>Until the next look at the weapon.</summary>
    float timeNum;

    static GameManager lessons => GameManager.Instance;

    internal TouchRotateUI Arrow => (TouchRotateUI)touchRotateUI;

    public override void StartGuide()
    {
        fingerSq?.Stop();
        finger.gameObject.SetActive(true);
        if (lessons.levelNum == 2 && lessons.FingerTwo)
        {
            PutFinger();
            contenttext.text = GameManager.game.attackTip;
            contenttext.gameObject.SetActive(true);
            fingerSq = finger.TweenPosition(((GamePanel)lessons.gamePanel).qzDing.position, 1).Ease(Ease.Linear).Loop(-1).RealTime().Named("Guide");
        }
        else if (lessons.levelNum >= 2)
        {
            base.StartGuide();
            fingerSq = shown;
        }
        else fingerSq = Show(lessons.FingerTwo ? new Vector2(200, -30) : new Vector2(-165, 220)).RealTime(lessons.FingerTwo);
    }

    public override void Update()
    {
        if (!Steps() || lessons.isEnd || lessons.levelNum != 1 || !lessons.QZMove || lessons.QZTimePuase) return;
        timeNum += Clock.deltaTime;
        if (timeNum < 0.1f) return;
        timeNum = 0;
        RiveraDazo.Kits.Teleport.WeaponCtrl weapon = lessons.weaponCtrl;
        bool isHigh = weapon.transform.localPosition.y >= LessonHeight;
        // One that lies somewhere never gets there, and presses would do nothing for ever.
        if (!isHigh && (!weapon.isGround || weapon.rig.velocity.magnitude > 0.3f)) return;
        lessons.QZTimePuase = true;
        lessons.QZMove = false;
        Clock.timeScale = 0;
        contenttext.gameObject.SetActive(true);
    }

    /// <returns>Whether the rest of the frame counts.</returns>
    bool Steps()
    {
        if (Input.GetMouseButtonDown(0) && step == 0)
        {
            finger.gameObject.SetActive(false);
            fingerSq?.Stop();
            if (lessons.QZGuid && !Arrow.RectZ(5) && lessons.levelNum == 1) return false;
            ((GamePanel)lessons.gamePanel).qzArrow.gameObject.SetActive(false);
            ToGuidTwo();
        }
        else if (Input.GetMouseButtonUp(0) && step == 1)
        {
            contenttext.text = GameManager.game.jumpTip;
            contenttext.gameObject.SetActive(false);
            step = 2;
        }
        else if (Input.GetMouseButtonDown(0) && step == 2)
        {
            if (lessons.QZMove && lessons.levelNum == 1) return false;
            contenttext.text = GameManager.game.attackTip;
            step = 3;
        }
        return true;
    }

    public void ToGuidTwo()
    {
        if (step != 0) return;
        step = 1;
        finger.gameObject.SetActive(false);
        fingerSq?.Stop();
    }

    public void HideGuid()
    {
        contenttext.gameObject.SetActive(false);
        finger.gameObject.SetActive(false);
    }
}
