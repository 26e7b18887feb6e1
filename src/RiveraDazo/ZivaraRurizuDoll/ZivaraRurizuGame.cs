/*
 * Runs a round of the game with dolls: login, sounds, the camera, the end and the reset.
 * LoginInToGame remembers where the camera stands, ShowEnd moves it down after a win, and the next
 * login brings it back. When the steps run out, OutOfSteps gathers the answers of all remaining
 * ropes before it decides on a loss.
 */
using System.Collections;
using RiveraDazo.Kits.ZivaraRurizu;
using ZivaraRurizuMiniGame;
using Board = RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuDollMiniGame;

public class ZivaraRurizuGame : Board.ZivaraRurizuGame
{
    public SoundClip sound_chainfinish, sound_chainfinish2, sound_ChainUpDown3, sound_confettiBomb, sound_etfx_explosion_slime, sound_tangled;

    /// <summary>How far the view follows the dolls down: there the client's card would hide them.</summary>
    const float Descent = 3.1f;

    /// <summary>A reset is running.</summary>
    bool inReset;

    /// <summary>Where the camera stands during the play.</summary>
    Vector3? view;

    static Transform eye => gameController.main.transform;

    /// <summary>
    /// Any sound without an arm of its own falls to the slime explosion.
    /// </summary>
    public override void PlaySound(RopeSound sound, bool stopPrevious = false) => AudioManager.sfxSubscriber.SFXPlayOneShot(sound switch
    {
        RopeSound.chainupdown3 => sound_ChainUpDown3,
        RopeSound.chainfinish => sound_chainfinish,
        RopeSound.chainfinish2 => sound_chainfinish2,
        _ => sound_etfx_explosion_slime,
    }, stopPrevious);

    public override void LoginInToGame(int level) => LoginInToGame(level, null);

    /// <param name="finish">The dolls hang on their ropes.</param>
    public void LoginInToGame(int level, Action finish)
    {
        // The descent after a win may still be running and would carry the camera off again.
        Tweens.Stop(eye);
        // Only the first login stores the position; later ones return to it.
        eye.position = view ??= eye.position;
        LogIn(level, finish);
    }

    protected override void ShowEnd(bool isWin)
    {
        base.ShowEnd(isWin);
        if (!isWin) return;
        // Reckoned from the stored view, not from where the camera is, so a login must have come
        // before.
        eye.TweenPosition(view.Value + Vector3.down * Descent, 0.9f).Ease(Ease.QuadInOut);
        Hanger hanger = ((HangerManager)hangerManager).hanger;
        foreach (Doll doll in new[] { hanger.man, hanger.woman })
            if (doll.gameObject.activeSelf) doll.Dance();
    }

    public override void ResetGame()
    {
        // Further resets are ignored until EndReset clears the flag a second later.
        if (inReset) return;
        inReset = true;
        base.ResetGame();
        StartTask(EndReset());
    }

    IEnumerator EndReset()
    {
        yield return Wait.Seconds(1);
        inReset = false;
    }

    protected override void Refuse(Board.RopePlugger plug)
    {
        // The tangled sound comes on top of what the base does.
        base.Refuse(plug);
        AudioManager.sfxSubscriber.SFXPlayOneShot(sound_tangled, false);
    }

    protected override void OutOfSteps(List<Board.Rope> left)
    {
        // Shared by the callbacks of all ropes. Despite its name, notFreeCount is the number of
        // ropes left, free or not.
        int notFreeCount = left.Count, curCount = 0, succCount = 0;
        // Each rope answers through the first callback if it is crossed, through the second if it
        // is free, and the last answer decides. With three ropes answering crossed, free, free,
        // curCount reaches 3 while succCount is 2, so the round is lost.
        foreach (Board.Rope rope in left)
            rope.ropeChecker.ChecIsFreeForGameOver(() =>
            {
                curCount++;
                // Once this rope is the last to answer, the loss is certain, as it is not free
                // itself.
                if (curCount < notFreeCount) return;
                Log.Info("成功消除的有:" + succCount);
                Lose();
            }, () =>
            {
                curCount++;
                succCount++;
                Log.Info("成功消除的有:" + succCount);
                Log.Info("没有消除的有:" + notFreeCount);
                if (curCount < notFreeCount) return;
                Log.Info("curCount有:" + curCount);
                Log.Info("Item" + rope.colorID);
                Log.Info("ItemIsSameColor?" + rope.IsSameColor());
                // Those that lie free, but are locked or in a place of another colour, are lost too.
                if (succCount < notFreeCount || RellqGameUtilities.NumberOfStepsCurrent == 0) Lose();
                Log.Info("消除完毕");
            });
    }

    void Lose()
    {
        Log.Info("当前绳子没有消除完毕且步骤没了 结束游戏");
        GameOver(false);
    }
}
