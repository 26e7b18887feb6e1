using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Small lights scatter from something and fly to a place on the screen.</summary>
public class GoldFloat : Component
{
    const string ParentName = "Float Light Parent";

    /// <summary>A place on the screen lies this far right of its anchor, and the next ones so far from each other, in metres.</summary>
    const float TargetOffset = 0.2f, TargetStep = 1.5f;

    public GameObject PFImage;

    /// <summary>Metres to each side.</summary>
    public float FloatRange = 300;

    /// <summary>Seconds to scatter, and at most to fly.</summary>
    public Vector2 FloatDuration = new(0.7f, 1);
    public int Count = 10;
    public Ease FirstEase, SecondEase;
    public float Interval = 0.05f;

    // For trying it by hand.
    public Rectangle TargetPoint;
    public GameObject StartPoint;

    public string EffectItemParentName = ParentName;

    Rectangle rectangle => (Rectangle)transform;

    public void FloatToTargetPoint(GameObject startPoint, Rectangle targetPoint, int index, Action onFinshiedCall)
    {
        Vector3 target = targetPoint.parent.TransformPoint(targetPoint.anchoredPosition);
        Log.Info("DogHead Pos" + target);
        target.x += TargetOffset + index * TargetStep;
        StartTask(Fly(GetScreenPosition(startPoint), transform.Find(ParentName), target, onFinshiedCall));
    }

    public void FloatToTargetPoint()
    {
        Vector2 onScreen = CamerasManager.Instance.MianCamera().WorldToScreenPoint(StartPoint.transform.position);
        rectangle.ScreenToLocal(onScreen, GetComponentInParent<Canvas>().worldCamera, out Vector2 start);
        StartTask(Fly(start, transform.Find(ParentName), TargetPoint.position, null));
    }

    public void FloatToTargetPoint02() => StartTask(Fly(GetScreenPosition(StartPoint), transform, TargetPoint.position, null));

    IEnumerator Fly(Vector3 start, Transform parent, Vector3 target, Action finished)
    {
        float scatter = FloatDuration.x, flight = Chance.Range(FloatDuration.x, FloatDuration.y);
        for (int i = 0; i < Count; i++)
        {
            GameObject light = Copy(PFImage, parent);
            light.transform.localPosition = start;
            Vector3 way = new(Chance.Range(-FloatRange, FloatRange), Chance.Range(-FloatRange, FloatRange), 0);
            light.transform.TweenPosition(light.transform.position + way, scatter).Ease(FirstEase)
                .OnEnd(() => light.transform.TweenPosition(target, flight).Ease(SecondEase).OnEnd(() => Destroy(light)));
            yield return Wait.Seconds(Interval);
        }
        yield return Wait.Seconds(scatter + flight);
        finished?.Invoke();
    }

    /// <summary>Where something in the world shows, measured from this rectangle's middle.</summary>
    public Vector3 GetScreenPosition(GameObject target)
    {
        Vector3 seen = CamerasManager.Instance.UICameraObj.CamSelf.WorldToViewportPoint(target.transform.position);
        return new Vector3((seen.x - 0.5f) * rectangle.rect.width, (seen.y - 0.5f) * rectangle.rect.height, 0);
    }
}
