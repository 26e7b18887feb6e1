/*
 * Builds the canvas, its scaler and its raycaster in Awake and keeps the object across scenes;
 * SetCamera needs that canvas, so it comes after.
 */
namespace GoodMiner;

/// <summary>Makes its object a canvas for windows.</summary>
public class CanvasManager : Component
{
    const int InterfaceLayer = 5;

    public override void Awake()
    {
        var canvas = gameObject.AddComponent<Canvas>();
        canvas.mode = CanvasMode.Camera;
        canvas.planeDistance = 0;
        gameObject.layer = InterfaceLayer;
        // The name is read only here, so the object must bear it before Awake. Alerts at 99 lie
        // above the main canvas at 9.
        if (name == "AlertCanvas") canvas.sortingOrder = 99;
        if (name == "MainCanvas") canvas.sortingOrder = 9;
        var scaler = gameObject.AddComponent<CanvasScaler>();
        scaler.referenceSize = new Vector2(1080, 2340);
        scaler.match = 1;
        gameObject.AddComponent<CanvasRaycaster>();
        Persist(gameObject);
    }

    /// <param name="camera">Null for the main camera.</param>
    public void SetCamera(Camera camera) => GetComponent<Canvas>().worldCamera = camera != null ? camera : Camera.main;
}
