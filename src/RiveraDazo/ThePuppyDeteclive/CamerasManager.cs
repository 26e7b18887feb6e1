namespace ThePuppyDeteclive;

/// <summary>Fits the main camera to the screen: always as wide, higher on tall ones.</summary>
public class CamerasManager : LevelSingle<CamerasManager>
{
    public static float _standardCamSize = 15;
    public static Vector2 _standardScreenSize = new(1080, 1920);

    public CamInfo MainCameraObj = new(), UICameraObj = new();

    public float standardScreenRatio => _standardScreenSize.x / _standardScreenSize.y;
    public Vector2 currentScreenSize => new(Screen.width, Screen.height);
    public float currentScreenRatio => currentScreenSize.x / currentScreenSize.y;

    public override void Awake()
    {
        BecomeInstance();
        foreach (CamInfo one in new[] { MainCameraObj, UICameraObj })
        {
            one.CamObj = transform.Find(one.CamObjName).gameObject;
            one.CamSelf = one.CamObj.GetComponent<Camera>();
        }
        MainCamAdaptScreen();
    }

    public void MainCamAdaptScreen()
    {
        if (MianCamera().orthographic) MianCamera().orthographicSize = _standardCamSize * standardScreenRatio / currentScreenRatio;
        else Log.Error("相机设置未是正交！");
    }

    /// <summary>The main one. (The spelling is fixed.)</summary>
    public Camera MianCamera() => MainCameraObj.CamSelf;

    /// <summary>From the middle of the picture to its side.</summary>
    public float GetWorldWidth() => currentScreenRatio * MianCamera().orthographicSize;

    public void SetUICamCullingMask() { }
}
