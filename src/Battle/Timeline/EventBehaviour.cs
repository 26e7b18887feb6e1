using Ostrel.Battle;

/// <summary>Sends its event once in each playback: when its clip begins, or at the stop when the clip was never reached.</summary>
[Serializable]
public class EventBehaviour : TimelineBehaviour, iEditClip
{
    public string eventName;
    public string param;
    public EngineObject bindObject;
    [NotStored] public Episode bindEvent;
    [NotStored] public bool excuted;

    public string configId { get => eventName; set => eventName = value; }

    public override void OnPlay(Playable playable) => SendOnce();
    public override void OnGraphStop(Playable playable) => SendOnce();

    void SendOnce()
    {
        if (excuted) return;
        excuted = true; // First: what the event does may stop this playback, which would send it again.
        ExeEvent();
    }

    public void ExeEvent()
    {
        BattlePlayer player = bindEvent?.player;
        if (player == null) player = BattlePlayer.Instance;
        if (player != null) player.OnEventEpisode(eventName, param, bindEvent, bindObject);
    }

    // Kept for scripts: it tried skills out in the editor.
    public void SkillEditorSceneTest() { }
}
