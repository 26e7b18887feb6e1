namespace RuduvOdururoEnter;

/// <summary>Shows in its picture what an eye of the viewers sees.</summary>
public class Viewer : Component
{
    /// <summary>The name of its object: the models stand in another template.</summary>
    public string eye = "";
    ViewerEye seen;

    public override void OnEnable()
    {
        seen = GameObject.Find(eye).GetComponent<ViewerEye>();
        GetComponent<RawImage>().texture = seen.Open();
    }

    public override void OnDisable()
    {
        if (seen != null) seen.Shut();
    }
}
