namespace ZoraVurEzororu;

/// <summary>Lets its object swell and shrink.</summary>
public class RespiratoryEffect : Component
{
    public float miniScale = 1, bigScale = 1.2f, speed = 1;
    public bool bigging = true, isX, isY;
}
