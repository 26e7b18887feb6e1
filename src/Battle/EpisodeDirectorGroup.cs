/*
 * Lends timeline directors to skills and takes them back. Play pops an idle slot, or makes a copy
 * of the template when none is left, and enters it in playingGroup; Stop and LateUpdate return it
 * to idleGroup, so a slot belongs to one of the two. Without LateUpdate, ended directors would
 * stay in playingGroup and IsPlayingEpisode would remain true. Clear empties both, after which
 * Play makes new copies.
 */
namespace Ostrel.Battle;

/// <summary>Timeline directors for skills, all like one template; each is lent to one skill at a time. For scripts.</summary>
[ScriptSlots]
public class EpisodeDirectorGroup
{
    /// <summary>
    /// Stays null if the owner had no director; copies then get no parent and none of its settings.
    /// </summary>
    public GameObject template;

    /// <summary>Copies made so far.</summary>
    public int uuidCount;

    /// <summary>A lent director has ended in the last frame.</summary>
    public bool bSkillDirty;
    public Dictionary<PlayableDirectorInfo, PlayableInfo> playingGroup = new();
    public Stack<PlayableDirectorInfo> idleGroup = new();
    /// <summary>
    /// Working list of LateUpdate, empty again when that returns.
    /// </summary>
    public List<PlayableDirectorInfo> endupGroup = new();

    public EpisodeDirectorGroup(GameObject owner)
    {
        if (owner.TryGetComponent(out TimelineDirector director)) SetDirector(director, owner);
        else Log.Error(owner.name + " has no timeline director");
    }

    /// <summary>
    /// The node's own director becomes an idle slot, so the first skill plays on it before a copy
    /// is made.
    /// </summary>
    public void SetDirector(TimelineDirector director, GameObject node)
    {
        template = node;
        idleGroup.Push(new PlayableDirectorInfo(director, node));
    }

    PlayableDirectorInfo CreateDirector()
    {
        // Counted before use: a template named "A" gives "A_1", then "A_2". Clear does not reset
        // the count, so later copies go on from there.
        uuidCount++;
        var made = new GameObject((template == null ? "" : template.name) + "_" + uuidCount);
        var director = made.AddComponent<TimelineDirector>();
        director.playOnStart = false;
        if (template != null)
        {
            Transform place = made.transform, like = template.transform;
            place.SetParent(like.parent, false);
            // SetParent with false keeps local values, so the world position is set afterwards to
            // put the copy where the template stands.
            place.position = like.position;
            (place.localScale, place.localRotation) = (like.localScale, like.localRotation);
            var model = template.GetComponent<TimelineDirector>();
            (director.realTime, director.playOnStart, director.wrapMode, director.initialTime) = (model.realTime, model.playOnStart, model.wrapMode, model.initialTime);
        }
        return new PlayableDirectorInfo(director, made);
    }

    PlayableDirectorInfo GetPlayableDirector(Timeline playableAsset)
    {
        // Checked before a slot is popped, or the slot would be in neither group and lost for
        // later skills.
        if (playableAsset == null)
        {
            Log.Error("playableAsset is null");
            return null;
        }
        PlayableDirectorInfo slot = idleGroup.Count > 0 ? idleGroup.Pop() : CreateDirector();
        slot.SetPlayableAsset(playableAsset);
        return slot;
    }

    /// <param name="episodeAction">The skill.</param>
    /// <param name="skillType">What <see cref="IsExistSkillType"/> finds it by.</param>
    /// <param name="bindAction">Ties the tracks to their objects.</param>
    public void Play(EpisodeAction episodeAction, SkillType skillType, Action<TimelineDirector, Timeline> bindAction)
    {
        if (GetPlayableDirector(episodeAction.skill) is not { } slot) return;
        slot.Bind(bindAction);
        slot.Play();
        // Entered after Bind and Play, so a bind listener that calls SetSkillType or Stop for this
        // skill finds no slot yet. EpisodeAction.PlayRoleOnHit therefore sets its type after Play
        // has returned.
        playingGroup[slot] = new PlayableInfo { episode = episodeAction, skillType = skillType, skillState = EpisodeState.Playing };
    }

    /// <summary>
    /// A linear search by reference. Without a match, FirstOrDefault gives an empty pair whose key
    /// is null, and callers then do nothing.
    /// </summary>
    PlayableDirectorInfo SlotOf(Episode episode) => episode is EpisodeAction ? playingGroup.FirstOrDefault(entry => entry.Value.episode == episode).Key : null;

    public void Stop(Episode episode) { if (SlotOf(episode) is { } slot) StopDirector(slot); }

    void StopDirector(PlayableDirectorInfo directorInfo)
    {
        directorInfo.Stop();
        playingGroup.Remove(directorInfo);
        idleGroup.Push(directorInfo);
    }

    /// <summary>Takes back the directors that have ended. To be called at the end of each frame.</summary>
    public void LateUpdate()
    {
        endupGroup.Clear();
        // Ended slots are gathered first, because StopDirector removes from the dictionary that
        // this loop goes through.
        foreach ((PlayableDirectorInfo slot, PlayableInfo info) in playingGroup)
            if (!slot.IsPlaying() && info.skillState > EpisodeState.Prepare) endupGroup.Add(slot);
        // Written anew on each call, so it tells of one frame. A skill ended through Stop does not
        // set it.
        bSkillDirty = endupGroup.Count > 0;
        foreach (PlayableDirectorInfo slot in endupGroup) StopDirector(slot);
        endupGroup.Clear();
    }

    public bool IsSkillDirty() => bSkillDirty;
    public void SetSkillType(Episode episode, SkillType skillType) { if (SlotOf(episode) is { } slot) playingGroup[slot].skillType = skillType; }
    public bool IsExistSkillType(SkillType skillType) => playingGroup.Values.Any(info => info.skillType == skillType);
    public bool IsPlayingEpisode() => playingGroup.Count > 0;

    /// <summary>The copies go; the template's own director stays on its object.</summary>
    public void Clear()
    {
        foreach (PlayableDirectorInfo slot in playingGroup.Keys.Concat(idleGroup))
        {
            // The template belongs to the owner, so its director is merely stopped. It is in
            // neither group afterwards, until SetDirector brings it back.
            if (slot.director != null && slot.director.gameObject == template) slot.Stop();
            else slot.Destroy();
        }
        playingGroup.Clear();
        idleGroup.Clear();
        endupGroup.Clear();
    }
}
