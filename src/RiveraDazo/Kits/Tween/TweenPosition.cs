namespace RiveraDazo.Kits.Tweening;

/// <summary>Of an element of the interface the anchored position, else the local one or that in the world.</summary>
public class TweenPosition : PlaceTween
{
    public Tweenable.StartStateType startState;
    public bool local = true;

    public Rectangle RectTransform => transform as Rectangle;

    protected override Vector3 current
    {
        get => RectTransform != null ? RectTransform.anchoredPosition : local ? transform.localPosition : transform.position;
        set
        {
            if (RectTransform != null) RectTransform.anchoredPosition = value;
            else if (local) transform.localPosition = value;
            else transform.position = value;
        }
    }

    public override void Awake() => _ = first;

    public override void Start()
    {
        if (startState != Tweenable.StartStateType.None) ForceSetState(startState == Tweenable.StartStateType.In);
    }
}
