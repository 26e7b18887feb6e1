namespace RuduvOdururoEnter;

/// <summary>The knob of the switch that lets the dice roll by themselves.</summary>
public class DiceAutoToggle : Component
{
    public Rectangle CheckPoint;

    /// <summary>How far it moves to the left when it is switched on.</summary>
    public float moveLength = 30;
    public float onPosX, offPosX;
    public Toggle thisToggle;
    public bool state_Toggle;

    public override void Awake()
    {
        thisToggle = GetComponent<Toggle>();
        offPosX = CheckPoint.anchoredPosition.x;
        onPosX = offPosX - moveLength;
    }

    public override void OnEnable() => Place(thisToggle.isOn ? onPosX : offPosX);

    void Place(float x) => CheckPoint.anchoredPosition = new Vector2(x, CheckPoint.anchoredPosition.y);

    public void CheckPointMove()
    {
        state_Toggle = thisToggle.isOn;
        Tweens.To(() => CheckPoint.anchoredPosition.x, Place, state_Toggle ? onPosX : offPosX, 0.2f).TiedTo(this);
    }
}
