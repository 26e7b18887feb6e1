using Ostrel.Script;

namespace RiveraDazo.Kits;

/// <summary>While it is there the client's back key presses the button beside it instead of leaving the game: for one that ends a pause, or closes a shop.</summary>
public class BackKeyButton : Component, IGoesBack
{
    public bool GoBack()
    {
        EventSystem.Send(gameObject, Callback.OnPointerClick, new PointerEvent());
        return true;
    }
}
