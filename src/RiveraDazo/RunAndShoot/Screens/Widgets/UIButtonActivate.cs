namespace RunAndShootEnter;

/// <summary>A click shows or hides something.</summary>
public class UIButtonActivate : Component
{
    public GameObject target;
    public bool state = true;

    public override void OnPointerClick(PointerEvent e)
    {
        if (target != null) target.SetActive(state);
    }
}
