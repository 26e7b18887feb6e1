/*
 * Runs a list of camera movements side by side. PlayAction stops the list before it and gives each
 * item a tween that carries its progress from 0 to 1; on each step OnTweenUpdate works out the
 * value and ApplyByActionItem writes it. The running state lives in the items themselves, and a
 * tweener that is not null marks one that still runs.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Moves the battle's camera: several movements at once, each over its time.</summary>
public class BattleCameraBehaviour : Component
{
    Camera _camera;
    List<BattleCameraActionItem> _actionList = new();

    public override void Awake() => _camera = GetComponent<Camera>();

    /// <param name="targetTrans">Nothing uses it.</param>
    public void PlayAction(List<BattleCameraActionItem> actionList, Transform targetTrans)
    {
        // Must come before the list is replaced, or StopAction could no longer reach the old
        // tweens.
        StopAction(false);
        _actionList = actionList;
        foreach (BattleCameraActionItem item in actionList)
        {
            // Grows from nothing.
            if (item.actionType == BattleCameraActionType.Scale) item.startValue = Vector4.zero;
            item.progress = 0;
            item.tweener = Tweens.To(() => item.progress, share => item.progress = share, 1, item.duration).TiedTo(this).Delay(item.delay)
                .Ease(item.actionType == BattleCameraActionType.Shake ? Ease.Linear : (Ease)item.easeType)
                .OnUpdate(() => OnTweenUpdate(item)).OnEnd(() => OnTweenComplete(item));
        }
    }

    void OnTweenUpdate(BattleCameraActionItem item)
    {
        // For a field of view from 60 to 40, a progress of 0.25 gives 55.
        item.curValue = item.startValue + (item.endValue - item.startValue) * item.progress;
        // It dies down.
        if (item.actionType == BattleCameraActionType.Shake) item.offset = Chance.insideUnitSphere * (item.amplitude * (1 - item.progress));
        ApplyByActionItem(item);
    }

    static void OnTweenComplete(BattleCameraActionItem item) => item.tweener = null;

    public void ApplyByActionItem(BattleCameraActionItem item)
    {
        switch (item.actionType)
        {
            case BattleCameraActionType.Position:
                transform.position = Place(item.curValue);
                break;
            case BattleCameraActionType.Angles:
                // Turns the short way: from 350 to 10 degrees it passes 0, where curValue would
                // pass 180.
                transform.rotation = Rotation.Slerp(Rotation.Euler(Place(item.startValue)), Rotation.Euler(Place(item.endValue)), item.progress);
                break;
            case BattleCameraActionType.Field:
                _camera.fieldOfView = item.curValue.x;
                break;
            case BattleCameraActionType.Shake:
                // Takes the last offset back as it adds the new one, so that they do not pile up.
                transform.position += item.offset - item.lastOffset;
                item.lastOffset = item.offset;
                break;
        }

        static Vector3 Place(Vector4 value) => new(value.x, value.y, value.z);
    }

    /// <param name="isComplete">They jump to their ends.</param>
    public void StopAction(bool isComplete)
    {
        foreach (BattleCameraActionItem item in _actionList)
        {
            if (item.tweener is null) continue;
            item.tweener.Stop(isComplete);
            item.tweener = null;
            if (item.actionType != BattleCameraActionType.Shake) continue;
            // Takes the last offset out again, or a stopped shake would leave the camera beside
            // its place.
            item.offset = Vector3.zero;
            ApplyByActionItem(item);
        }
    }
}
