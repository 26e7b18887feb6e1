/*
 * Leads from the end of the steering to the fight. CountDown calls TimeUpStage when its time is
 * gone; the banner's steps each start in the OnEnd of the one before, and the last calls
 * StageChange. That starts panels, texts and a timer side by side, and the timer calls BeginFight
 * behind the shut panels. Distances are shares of vecscreen, so Measure must have run before.
 */
namespace AttackHole;

public partial class Canvasmanager
{
    /// <summary>The steering is over: a banner runs through the picture, then the curtain falls.</summary>
    public void TimeUpStage()
    {
        TimeUp.gameObject.SetActive(true);
        TransRocker.SetActive(false);
        HideGuide();
        // Read before MoveTo changes x: the banner starts at 1.2 widths and comes in to half of
        // its placed x.
        float rest = TimeUp.position.x / 2;
        MoveTo(TimeUp, 0, 1.2f * vecscreen.x);
        TimeUp.TweenPositionAxis(0, rest, 0.5f).OnEnd(() =>
        {
            ScalingBtn.SetActive(false);
            TimeUp.GetChild(0).PunchPosition(new Vector3(0, 50, 0), 0.5f, 100, 1).OnEnd(() =>
            {
                game.levelProgress.CloseView();
                TimeUp.TweenPositionAxis(0, -1.2f * vecscreen.x, 0.5f).OnEnd(() =>
                {
                    StageChange();
                    TimeUp.gameObject.SetActive(false);
                });
            });
        });
    }

    static void MoveTo(Transform piece, int axis, float to)
    {
        Vector3 place = piece.position;
        piece.position = axis == 0 ? new Vector3(to, place.y, place.z) : new Vector3(place.x, to, place.z);
    }

    /// <summary>Two panels meet over the picture, and behind them the field becomes the place of the fight.</summary>
    public void StageChange()
    {
        // SetParent takes the icon out of unlockTipsShow, so child 0 is the next one each time and
        // the loop ends.
        while (unlockTipsShow.childCount > 0)
        {
            Transform icon = unlockTipsShow.GetChild(0);
            icon.SetParent(unlockTips, false);
            icon.localPosition = Vector3.zero;
        }
        foreach (Transform piece in new[] { PanelUp, PanelDown, TextUp, TextDown }) piece.gameObject.SetActive(true);
        (float x, float y, float width, float height) = (PanelUp.position.x, PanelUp.position.y, vecscreen.x, vecscreen.y);
        MoveTo(PanelUp, 1, 1.5f * height);
        MoveTo(PanelDown, 1, -1.5f * height);
        MoveTo(TextUp, 0, 1.5f * width);
        MoveTo(TextDown, 0, -1.5f * width);
        Close(PanelUp, y + 0.5f * height, 1.5f * height);
        Close(PanelDown, y - 0.5f * height, -1.5f * height);
        Pass(TextUp, x, -1, width);
        Pass(TextDown, x, 1, width);
        // The panels close in 0.5 s, stay for 0.5 s and then part, so 0.8 s falls while they hide
        // the change.
        Tweens.Sequence().Wait(0.8f).OnEnd(BeginFight).TiedTo(gameObject);
    }

    static void Close(Transform panel, float to, float back) => Tweens.Sequence()
        .Append(panel.TweenPositionAxis(1, to, 0.5f).Ease(Ease.ExpoOut)).Wait(0.5f)
        .Append(panel.TweenPositionAxis(1, back, 0.5f).Ease(Ease.ExpoOut)).TiedTo(panel);

    /// <summary>A text comes in, sways, and leaves on the other side.</summary>
    static void Pass(Transform text, float middle, int way, float width) => Tweens.Sequence()
        .Append(text.TweenPositionAxis(0, middle, 0.5f)).Append(text.TweenPositionAxis(0, middle + way * 0.2f * width, 0.2f)).Wait(0.1f)
        .Append(text.TweenPositionAxis(0, middle - way * 0.2f * width, 0.2f)).Append(text.TweenPositionAxis(0, way * 1.5f * width, 0.5f)).TiedTo(text);

    void BeginFight()
    {
        game.ring.GetComponent<MeshCollider>().enabled = false;
        game.levelManager.ClearWeapon();
        game.cameraChange._camera.fieldOfView = 60;
        game.playerMove.StageChange();
        for (int i = 0; i < AttackBtn.childCount; i++) AtkBtnMove(AttackBtn.GetChild(i), i == AttackBtn.childCount - 1);
        // Must come before the check and the search below: it clears noBullet once a stock is
        // above zero, and writes a lone space on empty buttons. With nothing to throw, First would
        // find no button and raise an exception.
        game.getScore.GetBtn();
        if (game.noBullet) return;
        finger.gameObject.SetActive(true);
        // As a child of the rising button, the finger comes up with it.
        finger.SetParent(AttackBtn.Cast<Transform>().First(button => button.GetChild(0).GetChild(0).GetComponent<Label>().text != " "), false);
        finger.localPosition = new Vector3(40, -120, 0);
    }
}
