/*
 * Shows the wave's number when it opens and switches the game between normal and double speed. Two
 * buttons take turns in one place: one calls SetTimeScale(2), the other goes back through
 * CancelDoubleSpeed. Show and Hide call that too, so a wave starts and ends at normal pace.
 * PausePanel reads doubleSpeed to know which pace to restore, so the field has to change together
 * with the time scale.
 */
namespace ZoraVurEzororu;

/// <summary>During a wave: its name, and a button for double speed.</summary>
public class BattlePanel : BattlePanelProperty
{
    const int ClickSound = 2;

    [NotStored] public bool doubleSpeed;

    static GameManager game => GameManager.Instance;

    public override void OnAccelerationButtonBtnClick()
    {
        AccelerationButton_Btn.gameObject.SetActive(false);
        RetardButton_Btn.gameObject.SetActive(true);
        game.SetTimeScale(2);
        doubleSpeed = true;
        AudioManager.Instance.PlayAudio(transform, ClickSound, 0);

        Rectangle light = DoubleSpeedEffect_Rec;
        // The light lies below RetardButton and vanishes with it, but its endless tween is not
        // stopped there. Without this a second click would set two tweens on one light.
        Tweens.Stop(light);
        // The children of the path object are the corners, in their order. The light is put on the
        // first and travels through the rest, so with five children the tween gets four points. At
        // least one child is needed for way[0].
        Vector3[] way = [.. Enumerable.Range(0, DoubleSpeedEffectPath_Rec.childCount).Select(i => DoubleSpeedEffectPath_Rec.GetChild(i).position)];
        light.position = way[0];
        light.TweenPath(way[1..], 2, smooth: false).Ease(Ease.Linear).Loop(-1);
    }

    public override void OnRetardButtonBtnClick()
    {
        CancelDoubleSpeed();
        AudioManager.Instance.PlayAudio(transform, ClickSound, 0);
    }

    /// <summary>
    /// Plays no sound, since Show and Hide call it without any click; the button's handler adds the
    /// sound itself.
    /// </summary>
    public void CancelDoubleSpeed()
    {
        AccelerationButton_Btn.gameObject.SetActive(true);
        RetardButton_Btn.gameObject.SetActive(false);
        game.SetTimeScale(1);
        doubleSpeed = false;
    }

    public override void Show()
    {
        base.Show();
        // Only in the tutorial, and there only at the step where a prop is to be used.
        if (TutorialManager.Instance is var lesson && lesson.isTutorial && lesson.tutorialState == TutorialManager.TutorialState.UseProp) PointAtCard();
        AnnounceWave();
        CancelDoubleSpeed();
    }

    /// <summary>Every wave ends at the normal pace.</summary>
    public override void Hide()
    {
        base.Hide();
        CancelDoubleSpeed();
    }

    void PointAtCard()
    {
        TutorialPanel guide = TutorialPanel.Say(ZoraVurEzororuEnter.DoubleClickToUseItem);
        BoxArea table = SkillManager.Instance.GetANoNullTable();
        // Without a table the text still stands, but the hand is not placed.
        if (table == null) return;
        // The card stands in the world and the hand on the canvas, so its position is carried over
        // through both cameras into the panel's parent.
        Vector2 card = GandryToolKit.Instance.WorldToGUIPosition(table.canDragGameObject.transform.position, game.mainCamera, game.uiCamera, (Rectangle)transform.parent);
        guide.hand.anchoredPosition = card;
        // From the side, its back up: below the card lie its sign and the speed button, above it the text. No other hand comes after this one.
        guide.hand.localRotation = Rotation.Euler(180, 0, 90);
        // Only the height follows the card, 100 above it; the text keeps its own x.
        guide.TutorialText.anchoredPosition = new Vector2(guide.TutorialText.anchoredPosition.x, card.y + 100);
        guide.hand.localScale = Vector3.one;
        guide.hand.TweenScale(1.2f, 0.2f).Ease(Ease.Linear).Loop(-1, true);
    }

    void AnnounceWave()
    {
        // The hint grows for 0.2 seconds, starts to shrink at 1.5, is gone at 1.8 and is switched
        // off at 2. For wave 3 the "#" in the text becomes "3".
        int wave = EnemyManager.Instance.currentWave;
        Label hint = HintText_Tex;
        hint.gameObject.SetActive(true);
        hint.transform.localScale = Vector3.zero;
        hint.fontSize = 37;
        hint.transform.TweenScale(1, 0.2f).Ease(Ease.BackOut);
        // There the lesson speaks.
        hint.text = ZoraVurEzororuEnter.Instance.levelId == 2 && wave == 1 ? "" : CSVManager.Instance.GetLang(ZoraVurEzororuEnter.WaveHits).Replace("#", wave.ToString());
        this.NewDelay(1.5f, () => hint.transform.TweenScale(0, 0.3f));
        this.Delay(2, () => hint.gameObject.SetActive(false));
    }

    public override void Adapt(int dpiType)
    {
        base.Adapt(dpiType);
        if (!IsTablet(dpiType)) return;
        // Both buttons get the same size and place, because one replaces the other under the
        // player's finger.
        foreach (Button button in new[] { AccelerationButton_Btn, RetardButton_Btn })
        {
            button.transform.localScale = Vector3.one * 0.7f;
            ((Rectangle)button.transform).anchoredPosition = new Vector2(232, 175);
        }
    }
}
