namespace Ostrel.Battle;

/// <summary>Ties each skill's tracks to the battle's objects, before the skill plays. Stands beside the player.</summary>
[ScriptSlots]
public class BattleAssistant : Component
{
    public static readonly BattleTracksBinding trackbinding = new();

    [NotStored] public BattlePlayer player;

    public override void Awake() => player = GetComponent<BattlePlayer>();

    public override void OnEnable()
    {
        BattleEvent.OnRoundActionBind -= OnActionBind; // Once, however often this is switched on.
        BattleEvent.OnRoundActionBind += OnActionBind;
    }

    public override void OnDestroy() => BattleEvent.OnRoundActionBind -= OnActionBind;

    public void OnActionBind(TimelineDirector director, Timeline timeline, EpisodeAction e) => trackbinding.BindTimeline(director, timeline, e);
}
