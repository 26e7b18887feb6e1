namespace DrawBreak;

/// <summary>A sketch beside the cart of what comes on the way and what keeps it off. The race begins without it.</summary>
public class Lesson : Component
{
    public override void Update()
    {
        if (!GameManager.instance.isDrawing) gameObject.SetActive(false);
    }
}
