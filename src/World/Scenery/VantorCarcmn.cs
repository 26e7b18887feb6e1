/// <summary>Keeps the width that an upright screen of 720 × 1280 shows, whatever shape the screen has.</summary>
public class VantorCarcmn : Component
{
    public override void Awake() => GetComponent<Camera>().orthographicSize *= 720f / 1280 * Screen.height / Screen.width;
}
