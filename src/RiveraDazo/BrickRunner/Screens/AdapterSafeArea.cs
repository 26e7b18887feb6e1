namespace BrickRunnerEnter;

/// <summary>Moves its object out of a notch's way.</summary>
public class AdapterSafeArea : Component
{
    public override void Start()
    {
        Vector3 place = transform.localPosition;
        transform.localPosition = new Vector3(place.x, place.y - UIManager.instance.top, 0);
    }
}
