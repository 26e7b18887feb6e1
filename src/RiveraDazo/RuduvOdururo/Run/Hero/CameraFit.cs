namespace RuduvOdururoEnter;

/// <summary>Lets a camera see farther on very tall screens.</summary>
public class CameraFit : Component
{
    public override void Awake()
    {
        int r = Screen.height * 720 / Screen.width;
        if (r > 1500) GetComponent<Camera>().fieldOfView = (r - 1400) / 200f * 12.5f + 60;
    }
}
