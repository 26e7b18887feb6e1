/*
 * Hands its game object to GameEvent on waking, so that others can reach it there.
 */
namespace DadorevUvurazEnter;

public class CanvasRoot : Component
{
    public override void Awake() => GameEvent.canvasRoot = gameObject;
}
