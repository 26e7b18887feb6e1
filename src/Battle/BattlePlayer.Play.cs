using System.Collections;

namespace Ostrel.Battle;

public partial class BattlePlayer
{
    /// <summary>Something was played since this player was made.</summary>
    bool played;

    /// <summary>Counts playbacks: one that sees another number is over, maybe in the middle of its own step.</summary>
    int playRun;

    public void Play()
    {
        played = true;
        StartTask(PlayWork());
    }

    public IEnumerator PlayWork()
    {
        int run = ++playRun;
        bool Goes() => run == playRun;
        lightTargetsSet.Clear();
        if (hub != null) hub.NotifyBattleBegin();
        SwitchLight(1);
        SetMaskEnable(false);
        Guard.Each(BattleEvent.OnBattleEvent, tell => tell("BattleBegin"));

        for (int i = 0; Goes() && i < prelude.Count; i++)
        {
            Episode episode = prelude[i];
            episode.Play(true);
            if (!Goes()) yield break;
            playingAction = episode;
            while (Goes() && episode.IsPlaying()) yield return null;
            if (!Goes()) yield break;
            episode.PlayComplete();
        }

        for (int i = 0; Goes() && i < episodes.Count; i++)
        {
            Episode episode = episodes[i];
            episode.Play(true);
            if (!Goes()) yield break;
            playingAction = episode;
            canPlayNext = false; // After the start: it cuts off the caster's last skill, whose late events are of no use here.
            while (Goes() && episode.IsPlaying())
            {
                if (episode.ValidateEarlyPlay(i + 1 < episodes.Count ? episodes[i + 1] : null) && canPlayNext) break;
                yield return null;
            }
            if (!Goes()) yield break;
            episode.PlayComplete();
        }

        for (int i = 0; Goes() && i < episodes.Count; i++)
            while (Goes() && episodes[i].HasAnyEpisodePlaying()) yield return null;

        // Kept: no PlayComplete here.
        for (int i = 0; Goes() && i < postlude.Count; i++)
        {
            Episode episode = postlude[i];
            episode.Play(true);
            if (!Goes()) yield break;
            playingAction = episode;
            while (Goes() && episode.IsPlaying()) yield return null;
        }

        if (!Goes()) yield break;
        if (hub != null) hub.NotifyBattleEnd();
        SwitchLight(2);
        Guard.Each(BattleEvent.OnBattleEvent, tell => tell("BattleEnd"));
        if (Goes()) playingAction = null;
    }

    public IEnumerator PlayPostlude()
    {
        int run = ++playRun;
        bool Goes() => run == playRun;
        for (int i = 0; Goes() && i < postlude.Count; i++)
        {
            Episode episode = postlude[i];
            episode.Play(true);
            while (Goes() && episode.IsPlaying()) yield return null;
        }
        if (!Goes()) yield break;
        if (hub != null) hub.NotifyBattleEnd();
        Guard.Each(BattleEvent.OnBattleEvent, tell => tell("BattleEnd"));
    }

    /// <summary>Shows the battle again from its start, with the same draws.</summary>
    public void Replay()
    {
        // In the middle of a battle: hits that are still to come belong to the old playback.
        silent = true;
        try
        {
            StopHalts();
            if (played)
                foreach (List<Episode> list in new[] { prelude, episodes, postlude }) StopEpisodes(list);
        }
        finally { silent = !isActiveAndEnabled; }
        random?.LoadPlayState();
        if (hub != null) hub.Reset();
        foreach (Role role in roles.Values.Concat(weapons.Values)) role.Reset();
        Play();
    }

    /// <summary>Ends the battle where it is. Hits that are still to come land now.</summary>
    public void Stop()
    {
        if (!played) return;
        StopHalts(); // Nobody would take them off the stage any more.
        StopEpisodes(episodes);
        StopAll();
        if (hub != null) hub.NotifyBattleEnd();
        SwitchLight(2);
        Guard.Each(BattleEvent.OnBattleEvent, tell => tell("BattleSkip"));
    }

    public void SkipToPostlude()
    {
        if (played)
        {
            StopHalts();
            StopEpisodes(episodes);
            StopAll();
            if (hub != null) hub.NotifyBattleEnd();
        }
        played = true;
        StartTask(PlayPostlude());
    }

    public void SetSpeedUp(bool _flag)
    {
        Log.Notice("设置速度" + _flag);
        isMaxSpeed = _flag;
    }

    public Episode GetPlayingEpisode() => playingAction;

    /// <summary>A draw that a replay makes again.</summary>
    public int RandomRange(int min, int max) =>
        random is null ? throw new InvalidOperationException("The battle has no generator: call InitializeRandom first") : random.Range(min, max);

    public void FireRoundStart(int round)
    {
        CurrentRound = round;
        Guard.Each(BattleEvent.OnRoundBegin, tell => tell(round));
    }

    public void FireWeaponPowerChanged(int value, uint sid) => Guard.Each(BattleEvent.OnWeaponPowerChange, tell => tell(value + "#" + sid));

    public void RolePropChanged(uint caster, double propId, double prop1, double prop2, double prop3) =>
        Guard.Each(BattleEvent.OnBattleRolePropChanged, tell => tell(caster, propId, prop1, prop2, prop3));

    public void RoleLoaded(Role role) => Guard.Each(BattleEvent.OnBattleRoleLoaded, tell => tell(role));

    void SwitchLight(int index) { if (lightController != null) lightController.SwitchLight(index); }
}
