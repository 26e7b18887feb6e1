/*
 * Projects the target through WorldToCanvas in each frame and moves its own rectangle there.
 */
namespace DrawBreak;

/// <summary>Stays where something of the scene is seen.</summary>
public class UISceneAnchor : Component
{
    public Transform target;
    public Vector3 sceneOffset;
    public Vector2 uiOffset;
    public Vector2 uiPos { get; private set; }

    public override void Update()
    {
        // Without a target it stays where it was last put.
        if (target == null) return;
        uiPos = UIGame.instance.WorldToCanvas(target.position + sceneOffset) + uiOffset;
        ((Rectangle)transform).anchoredPosition = uiPos;
    }
}
