namespace VuskShadowPuncture;

/// <summary>Its finger shows what the lesson wants next, also while time stands.</summary>
public partial class GuidePanel
{
    /// <summary>As high the weapon of level 1 flies before time stands still.</summary>
    const float LessonHeight = 8.5f;

    Tween fingerSq;

    /// <summary>Seconds that the throw of a lesson flies; who has not come where he should by then gets it back.</summary>
    const float Patience = 1.3f;

    /// <summary>Since that throw.</summary>
    float timeNum;

    /// <summary>A lesson looks where its throw goes.</summary>
    internal bool isWatching { get; private set; }

    static GameManager lessons => GameManager.Instance;
    static GamePanel panel => (GamePanel)lessons.gamePanel;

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
            fingerSq = finger.TweenPosition(panel.qzDing.position, 1).Ease(Ease.Linear).Loop(-1).RealTime().Named("Guide");
        }
        else if (lessons.levelNum >= 2)
        {
            base.StartGuide();
            fingerSq = shown;
        }
        else fingerSq = Show((Vector2)panel.qzArrow.up * 275).RealTime(lessons.QZAttack);
    }

    public override void Update()
    {
        if (!isLesson || !Steps() || !isWatching || lessons.isEnd) return;
        timeNum += Clock.deltaTime;
        // He has followed a throw that missed, and needs no lesson any more.
        if (lessons.playerController.isHoldWeapon) isWatching = false;
        else if (!lessons.QZTimePuase && lessons.weaponCtrl.transform.localPosition.y >= LessonHeight)
        {
            lessons.QZTimePuase = true;
            lessons.QZMove = isWatching = false;
            Clock.timeScale = 0;
            Say(GameManager.game.jumpTip);
        }
        else if (timeNum > Patience)
        {
            isWatching = false;
            ((PlayerController)lessons.playerController).TryAgain();
        }
    }

    void Say(string words)
    {
        contenttext.text = words;
        contenttext.gameObject.SetActive(true);
    }

    /// <summary>A throw of level 1 has left the hand.</summary>
    internal void Watch() => (isWatching, timeNum) = (true, 0);

    /// <summary>The hand shows once more what level 1 waits for.</summary>
    internal void Repeat()
    {
        if (!lessons.QZAttack) step = 0;
        Say(lessons.QZAttack ? GameManager.game.attackTip : GameManager.game.throwTip);
        panel.ShowArrow();
        panel.ReStratGuide();
    }

    /// <returns>Whether the rest of the frame counts.</returns>
    bool Steps()
    {
        if (Input.GetMouseButtonDown(0) && step == 0)
        {
            finger.gameObject.SetActive(false);
            fingerSq?.Stop();
            if (lessons.QZGuid && !Arrow.RectZ(5) && lessons.levelNum == 1) return false;
            panel.qzArrow.gameObject.SetActive(false);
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
        if (isLesson) contenttext.gameObject.SetActive(false);
        finger.gameObject.SetActive(false);
    }
}
