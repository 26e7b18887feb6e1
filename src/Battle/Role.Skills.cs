namespace Ostrel.Battle;

public partial class Role
{
    /// <summary>Plays a skill or a reaction, in the place of what the actor plays now.</summary>
    /// <param name="skillType">Changes nothing.</param>
    /// <param name="Bind">Ties the tracks to the objects of this use, before it starts.</param>
    public void PlayDirector(EpisodeAction episodeAction, SkillType skillType, Action<TimelineDirector, Timeline> Bind)
    {
        RemoveState(State.OnHit);
        if (director == null) return;
        // Late hits of what is cut off may start a reaction right here: the assignment ends that too.
        director.Stop();
        director.timeline = episodeAction.skill;
        Bind?.Invoke(director, episodeAction.skill);
        director.Play();
    }

    public bool IsPlayingSkill() => director != null && director.isPlaying;

    /// <param name="fixDuring">Seconds of the timeline after which the actor counts as free.</param>
    public bool IsPlayingSkill(double fixDuring) => IsPlayingSkill() && director.time < fixDuring;

    /// <param name="episode">Changes nothing: whatever plays is stopped.</param>
    public void StopDirector(EpisodeAction episode) => StopAllDirector();
    public void StopAllDirector() { if (IsPlayingSkill()) director.Stop(); }

    // Kept: whatever the kind, the actor counts as hit.
    public void SetSkillType(EpisodeAction episode, SkillType skillType) => roleState |= State.OnHit;
    public void SetDirector(TimelineDirector director, BattleActorNode node) => this.director = director;
    public Transform GetRoleTransform() => director == null ? null : director.transform;
}
