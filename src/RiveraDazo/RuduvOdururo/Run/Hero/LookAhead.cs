namespace RuduvOdururoEnter;

/// <summary>Shows more of what lies before the hero, also when he runs back.</summary>
public class LookAhead : Component
{
    const float Pace = 3;

    float ahead;

    public override void Awake() => ahead = transform.localPosition.x;

    public override void LateUpdate()
    {
        Player hero = Player._instance;
        // On a boss's yard all of it is to be seen; when he has won or fallen, he.
        float wanted = hero.isPass || hero.isHit ? 0 : hero.moveDir.x * (hero.isBoss ? ahead * 0.6f : ahead);
        Vector3 place = transform.localPosition;
        transform.localPosition = new Vector3(Maths.Lerp(place.x, wanted, Pace * Clock.unscaledDeltaTime), place.y, place.z);
    }
}
