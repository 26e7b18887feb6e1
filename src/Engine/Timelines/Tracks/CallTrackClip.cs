/*
 * Calls a named method on the track's bound object each time the clip begins to play. The name is
 * looked up only then, so a wrong one shows up during playback.
 */
namespace Engine;

/// <summary>One call on a <see cref="CallTrack"/>.</summary>
public class CallTrackClip : ClipAsset
{
    /// <summary>A method without arguments, whatever its visibility.</summary>
    public string call = "";

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(new Call { method = call });

    sealed class Call : TimelineBehaviour
    {
        public string method;

        public override void OnPlay(Playable playable)
        {
            EngineObject target = playable.bound;
            if (target == null) return;
            // A game object hands the name to CallByName.Here; a component is searched by its
            // runtime type, and a miss is logged without stopping the timeline.
            if (target is GameObject o) CallByName.Here(o, method, null, required: true);
            else if (target is Component part && CallByName.Find(part.GetType(), method, withArgument: false) is { } found) CallByName.Invoke(part, found, null);
            else Log.Error(target.GetType().FullName + " on '" + target.name + "' has no method '" + method + "' for a timeline to call", target);
        }
    }
}
