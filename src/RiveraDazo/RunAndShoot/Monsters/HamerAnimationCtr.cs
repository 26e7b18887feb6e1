using System.Collections;

namespace RunAndShootEnter;

/// <summary>Lets the hammers of a road swing in step with a hero who runs without a stop. (The name is fixed.)</summary>
public class HamerAnimationCtr : Component
{
    public ClipPlayer ani;

    /// <summary>Units a second.</summary>
    public float playerSpeed = 40;
    public string clipStr = "";

    public override void Start()
    {
        ani = GetComponent<ClipPlayer>();
        clipStr = ani.clip.name;
        float round = ani.clip.length, way = round * playerSpeed;
        StartTask(PlayAnimationWaitTime(round * (transform.position.z % way) / way));
    }

    public IEnumerator PlayAnimationWaitTime(float timer)
    {
        ani.Stop();
        yield return Wait.Seconds(timer);
        ani.Play(clipStr);
    }
}
