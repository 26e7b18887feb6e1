namespace RunAndShootEnter;

/// <summary>Shows models in a picture of the interface. They stand far below the road, each stage beside the last one.</summary>
public class ModelStage : Component
{
    const float Depth = -900, Step = 40;

    static int made;

    /// <summary>Below this object in the template; models stand on it.</summary>
    public Transform stage;
    public Camera view;

    /// <summary>Of the picture, in pixels.</summary>
    public int width = 256, height = 320;

    public override void Awake()
    {
        GetComponent<RawImage>().texture = view.targetTexture = new RenderTarget(width, height);
        stage.SetParent(Launch.Instance.transform, false);
        stage.localScale = Vector3.one;
        stage.position = new Vector3(Step * (made++ % 100), Depth, 0);
    }

    public override void OnEnable() => stage.gameObject.SetActive(true);

    public override void OnDisable()
    {
        if (stage != null) stage.gameObject.SetActive(false);
    }

    public override void OnDestroy()
    {
        if (stage != null) Destroy(stage.gameObject);
    }
}
