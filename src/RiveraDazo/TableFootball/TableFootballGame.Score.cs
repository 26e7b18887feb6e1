/*
 * Counts goals and celebrates them. UpdateScore turns the ball's two flags into a call of Score,
 * which raises the score, sets the faces and starts PlayScoreEffect. That task holds
 * gameData.pause, so no further goal counts until it ends and its callback puts the ball back into
 * play. StopAllHandle breaks it off without the callback, so whoever calls it must reset the ball
 * himself, as Clear does.
 */
using System.Collections;

namespace RiveraDazo.TableFootball;

public partial class TableFootballGame
{
    /// <summary>What celebrates a goal of the player.</summary>
    public GameObject scoreTipBG;
    public ParticleSystem[] scoreTipEffects = [];
    public Label scoreText;

    /// <summary>A goal of the player, one of the opponent, and the cheer after the player's.</summary>
    public SoundSource ourGoalAudio, oppGoalAudio, scoreAudio;

    RunningTask scoreEffectHandle;
    Tween cameraShakeHandle;

    void UpdateScore()
    {
        // What rolls in after the final whistle is no goal.
        if (gameData.pause || gameData.end) return;
        if (_footBall.shotingOpp) Score(true);
        else if (_footBall.shotingOur) Score(false);
        // Both are cleared together, so a goal counts once.
        _footBall.shotingOpp = _footBall.shotingOur = false;
    }

    void Score(bool our)
    {
        if (our) gameData.ourScore++;
        else gameData.oppScore++;
        TFPlayer shooter = _footBall.ShotPlayer, beaten = our ? gameData.oppGoalkeeper : gameData.ourGoalkeeper;
        // An own goal, or one without a shooter, still counts, but nobody pulls a face and no way
        // is remembered.
        if (shooter != null && shooter.Our == our)
        {
            shooter.PlayEmoji(TFPlayer.EmojiType.Happy, 0);
            shooter.RememberGoal(_footBall);
            if (beaten != null) beaten.PlayEmoji(TFPlayer.EmojiType.Anger, 0.5f);
        }
        // Has to come before StartTask, or it would stop the new celebration.
        StopAllHandle();
        gameData.passToBackCount = 0;
        // Who let it in has the ball next.
        scoreEffectHandle = StartTask(PlayScoreEffect(our, () => _footBall.GameReset(ref gameData, !our)));
        Play(our ? ourGoalAudio : oppGoalAudio);
    }

    static void Play(SoundSource source)
    {
        source.volume = TableFootballEnter.effectVolume;
        source.Play();
    }

    IEnumerator PlayScoreEffect(bool our, Action callback)
    {
        gameData.pause = true;
        // A shake begins where the camera is: that of the shot must have put it back.
        gameData.StopCameraShake();
        cameraShakeHandle = gameCamera.transform.ShakePosition(Vector3.one * 3, 0.4f, 25);
        yield return Wait.Seconds(0.4f);

        if (our)
        {
            Cheer();
            scoreTipBG.SetActive(true);
        }
        scoreText.gameObject.SetActive(true);
        scoreText.color = our ? Color.black : gameData.oppColor.Shangyi;
        for (float t = 0; t < 0.4f; t += Clock.deltaTime)
        {
            // Grows past full size and settles: 0 at the start, 0.6 after 0.1 s, 1.2 after 0.2 s,
            // 1.1 after 0.3 s.
            Scale(t < 0.2f ? 1.2f * Maths.Clamp01(t / 0.2f) : Maths.Lerp(1.2f, 1, (t - 0.2f) / 0.2f));
            yield return null;
        }
        // The last frame may fall short of 0.4 s and leave the scale a little above 1.
        Scale(1);
        yield return Wait.Seconds(1);

        for (float t = 0; t <= 0.4f; t += Clock.deltaTime)
        {
            Scale(1 - Maths.Clamp01(t / 0.4f));
            yield return null;
        }
        HideScore();
        gameData.pause = false;
        // Forgotten before the callback, so that a later StopAllHandle does not take this finished
        // task for a running one.
        scoreEffectHandle = null;
        cameraShakeHandle = null;
        callback();
    }

    void Cheer()
    {
        foreach (ParticleSystem effect in scoreTipEffects) effect.Play();
        Play(scoreAudio);
    }

    /// <summary>Faces tell who won, in every language.</summary>
    void ShowResult()
    {
        // Equal scores are not won: at 1:1 the opponent's figures are happy and the player's
        // angry.
        bool won = gameData.ourScore > gameData.oppScore;
        foreach (TFPlayer player in TFPlayer.Manager.globalPlayers) player.PlayEmoji(player.Our == won ? TFPlayer.EmojiType.Happy : TFPlayer.EmojiType.Anger, Chance.Range(0, 0.4f));
        if (won) Cheer();
        else Play(oppGoalAudio);
    }

    void Scale(float scale) => scoreText.transform.localScale = scoreTipBG.transform.localScale = new Vector3(scale, scale, 1);

    void HideScore()
    {
        scoreText.gameObject.SetActive(false);
        scoreTipBG.SetActive(false);
    }

    void StopAllHandle()
    {
        // To its end, where the camera stands as before.
        cameraShakeHandle?.Stop(jumpToEnd: true);
        cameraShakeHandle = null;
        // Only a running celebration is undone here. Without one, pause keeps its value, and
        // particles of a finished cheer may fly on.
        if (scoreEffectHandle is null) return;
        scoreEffectHandle.Stop();
        scoreEffectHandle = null;
        gameData.pause = false;
        HideScore();
        foreach (ParticleSystem effect in scoreTipEffects)
        {
            // Stop only ends the emission; Clear removes the particles already in the air.
            effect.Stop();
            effect.Clear();
        }
    }
}
