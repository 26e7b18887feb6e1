using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;
using ZizedOzoziru.UiKit;

namespace ZizedOzoziru.QoppCore;

/// <summary>Shows a model or an effect on a window. Fingers may turn it. (It stands for the item "3DHolder" of the package "Common".)</summary>
public class Ex3DHolder : UiGroup
{
    const float WideScreen = 16f / 9;

    /// <summary>Whole degrees that a finger must move at once.</summary>
    const float LeastTurn = 2;

    /// <summary>Whether fingers turn it.</summary>
    public bool CanRotation;

    bool m_bAutoiRotation;
    float m_autoSpeed = 1;
    SceneView m_goWrapper;

    public GameObject Model { get; private set; }

    // As the component sees it.
    public Vector3 ModelPosition { get => Model.transform.localPosition; set => Model.transform.localPosition = value; }
    public Vector3 ModelScale { get => Model.transform.localScale; set => Model.transform.localScale = value; }
    public Vector3 ModelEulerAngles { get => Model.transform.localEulerAngles; set => Model.transform.localEulerAngles = value; }

    /// <summary>Of each object of the model that gives off particles.</summary>
    public Vector3 ParticleScale
    {
        set
        {
            foreach (ParticleSystem particles in Model.GetComponentsInChildren<ParticleSystem>()) particles.transform.localScale = value;
        }
    }

    public void SetXYZ(float x, float y, float z) => ModelPosition = new Vector3(x, y, z);
    public void SetZ(float z) => ModelPosition = new Vector3(ModelPosition.x, ModelPosition.y, z);

    protected override void Construct()
    {
        base.Construct();
        m_goWrapper = GetChild("holder").gameObject.AddCompIfNull<SceneView>();
        gameObject.AddCompIfNull<SwipeGesture>().moved += OnSwipe;
    }

    /// <param name="path">The template, as battles name theirs.</param>
    /// <param name="scale">Of the model, which is one unit of the screen a metre.</param>
    /// <param name="eulerAngles">Degrees.</param>
    /// <param name="isListModel">Has no effect.</param>
    public void SetModel(string path, Vector3 scale, Vector3 eulerAngles, bool isListModel = false) => Load(path, "model is null , path = ", scale, eulerAngles);

    /// <inheritdoc cref="SetModel"/>
    /// <param name="perfabs">The model itself. (The name is fixed.)</param>
    public void SetModel_Perfabs(GameObject perfabs, Vector3 scale, Vector3 eulerAngles, bool isListModel = false)
    {
        Vector2 pivot = rectangle.pivot;
        perfabs.transform.localPosition = new Vector3(size.x * pivot.x, -size.y * pivot.y, SceneView.Depth);
        (perfabs.transform.localScale, perfabs.transform.localEulerAngles) = (scale, eulerAngles);
        if (Model != null && Model != perfabs) Destroy(Model);
        m_goWrapper.target = Model = perfabs;
    }

    /// <summary>The same for an effect, which is smaller on narrow screens.</summary>
    public void SetParticle(string path, Vector3 scale, Vector3 eulerAngles)
    {
        if (Load(path, "SetParticle is null , path = ", scale, eulerAngles)) ParticleScale = Vector3.one * MathF.Min(1, (float)Screen.width / Screen.height / WideScreen);
    }

    bool Load(string path, string missing, Vector3 scale, Vector3 eulerAngles)
    {
        GameObject model = BundleLoader.LoadBattleAndInstantiate(path);
        if (model == null) Log.Error(missing + path);
        else SetModel_Perfabs(model, scale, eulerAngles);
        return model != null;
    }

    /// <param name="bAuto">Whether it turns by itself.</param>
    /// <param name="speed">Degrees a frame.</param>
    public void SetAutoRotation(bool bAuto, float speed)
    {
        m_autoSpeed = speed;
        if (m_bAutoiRotation == bAuto) return;
        m_bAutoiRotation = bAuto;
        TimerUtils.Remove(AutoRotate);
        if (bAuto) TimerUtils.AddUpdate(AutoRotate);
    }

    void AutoRotate(object param)
    {
        if (Model != null) Model.transform.Rotate(0, m_autoSpeed, 0);
    }

    void OnSwipe(Vector2 way)
    {
        if (!CanRotation || Model == null || MathF.Abs(way.x) <= MathF.Abs(way.y)) return;
        float degrees = MathF.Round(way.x);
        if (MathF.Abs(degrees) >= LeastTurn) Model.transform.Rotate(0, -degrees, 0, inWorld: true);
    }

    public override void Dispose()
    {
        base.Dispose();
        TimerUtils.Remove(AutoRotate);
    }
}
