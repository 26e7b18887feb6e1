/*
 * Puts a boss figure on the screen with a roar, an alarm and a pulsing text, and closes itself
 * after two seconds. ShowBoss starts it all and ends in HidePanel, whose Hide destroys the figure.
 */
namespace ZoraVurEzororu;

/// <summary>Warns of a boss before his wave comes.</summary>
public class BossPanel : BossPanelProperty
{
    const int RoarSound = 9, AlarmSound = 6;
    const float Scale = 360, Seconds = 2;

    /// <summary>The boss, while he is to be seen.</summary>
    [NotStored] public GameObject showBoss;

    public void ShowBoss(Profession profession, Action onComplete)
    {
        showBoss = ScreenFigure.Make("Character_" + profession, BossPos_Rec, 10);
        showBoss.GetComponent<CharacterBase>().SetTeam(Team.Red);
        ScreenFigure.Settle(showBoss, Vector3.zero, Scale, 0);
        // The sound's source is given back by a delay on its own object, so it outlasts this
        // panel, which closes after 2 seconds.
        AudioManager.Instance.PlayAudio(transform, RoarSound, 3);
        var animator = showBoss.GetComponentInChildren<Animator>();
        if (animator != null) animator.CrossFade("BossShow", 0);
        this.NewDelay(Seconds, () =>
        {
            // Called without a null check, and while boss and panel are still there.
            onComplete();
            HidePanel();
        });

        Label hint = HintText_Tex;
        hint.transform.localScale = Vector3.zero;
        hint.transform.TweenScale(1, 0.2f).Ease(Ease.BackOut).OnEnd(() => hint.transform.TweenScale(1.2f, 0.5f).Ease(Ease.Linear).Loop(6, true));
        hint.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.BossHits);
        AudioManager.Instance.PlayAudio(transform, AlarmSound, 7);
    }

    public override void Hide()
    {
        base.Hide();
        if (showBoss != null) Destroy(showBoss);
    }
}
