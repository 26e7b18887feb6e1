namespace PimzoZazIzeveEnter;

[Serializable]
public class TransformMoveBehaviour : TimelineBehaviour
{
    public enum spaces { World, Local, Screen, ViewPort }

    /// <summary>Kept for timelines that hold them; the object moves itself.</summary>
    public spaces space;
    public Curve curveX = new(), curveY = new();
    public ITransformMove iTransformMove;
    public bool started;

    public override void OnFrame(Playable playable)
    {
        // Kept: each frame is a start.
        started = false;
        if (playable.bound is not Transform moved || moved == null) return;
        if (!started)
        {
            iTransformMove = moved.GetComponent<ITransformMove>();
            iTransformMove.OnStartClip();
            started = true;
        }
        iTransformMove.OnPrecessFrame(playable.progress);
    }
}
