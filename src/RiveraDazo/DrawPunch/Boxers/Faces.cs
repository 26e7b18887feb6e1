namespace DrawPunchEnter;

/// <summary>A boxer's faces: whoever is hit looks surprised for a moment.</summary>
public class Faces : Component
{
    const float Seconds = 0.6f;

    public GameObject calm, hurt;

    public void Wince(bool forEver)
    {
        Show(true);
        CancelCalls();
        if (!forEver) CallLater(nameof(Recover), Seconds);
    }

    void Recover() => Show(false);

    void Show(bool isHurt)
    {
        calm.SetActive(!isHurt);
        hurt.SetActive(isHurt);
    }
}
