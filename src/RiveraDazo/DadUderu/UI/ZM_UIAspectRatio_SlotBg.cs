namespace RiveraDazo.DadUderu.UI;

/// <summary>Knows where the bar lies. Nothing moves it in play: it stays where its template put it.</summary>
public class ZM_UIAspectRatio_SlotBg : Component
{
    public float distance = -6;
    public float modifier = 0.835f;

    public void SetPos() => transform.position = new Vector3(0, 0, modifier * distance);

    /// <summary>For editors, after a change of its settings.</summary>
    public void OnValidate()
    {
        modifier = 0.838f;
        SetPos();
    }
}
