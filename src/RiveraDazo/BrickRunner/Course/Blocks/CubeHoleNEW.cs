/// <summary>A gap that takes a board.</summary>
public class CubeHoleNEW : Component
{
    /// <summary>A board lies in it.</summary>
    public bool isHave;

    public override void Start()
    {
        if (transform.childCount > 0) transform.GetChild(0).gameObject.SetActive(false);
    }

    public void Reset() => isHave = false;
}
