namespace RiveraDazo.TinyFish;

/// <summary>A hand that taps on the nearest meal, until the player has had one. While he plays it is away.</summary>
public class FishHint : Component
{
    /// <summary>Seconds after a touch.</summary>
    const float Pause = 2.5f;

    public GameObject hand;
    public Camera fishCamera;
    float due;

    public override void OnEnable() => due = Clock.time + 0.5f;

    public override void LateUpdate()
    {
        if (Input.touchCount > 0) due = Clock.time + Pause;
        FishArmature meal = Clock.time < due ? null : Nearest();
        hand.SetActive(meal != null);
        if (meal == null) return;
        ((Rectangle)transform).ScreenToLocal(fishCamera.WorldToScreenPoint(meal.transform.position), fishCamera, out Vector2 place);
        hand.transform.localPosition = place;
    }

    /// <summary>To the middle of the picture, where the player is.</summary>
    FishArmature Nearest()
    {
        Vector3 middle = fishCamera.transform.position;
        Vector2 From(FishArmature fish) => fish.transform.position - middle;
        return FishControll.Instance.fishArmatures.Where(fish => MathF.Abs(From(fish).x) < 3.8f && MathF.Abs(From(fish).y) < 6).MinBy(fish => From(fish).magnitude);
    }
}
