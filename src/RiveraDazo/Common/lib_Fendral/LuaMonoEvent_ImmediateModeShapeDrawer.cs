using RiveraDazo.lib_Fendral.MonoFunc;

namespace RiveraDazo.lib_Fendral;

/// <summary>Draws for each camera before it looks.</summary>
public class LuaMonoEvent_ImmediateModeShapeDrawer : LuaMonoEvent
{
    /// <summary>Cameras that don't show this object's layer are left out.</summary>
    public bool useCullingMasks;

    protected override IEnumerable<string> functions => [];

    public override void OnEnable() => Camera.preCull += Look;
    public override void OnDisable() => Camera.preCull -= Look;

    void Look(Camera camera)
    {
        if (!useCullingMasks || (camera.cullingMask & 1 << gameObject.layer) != 0) DrawShapes(camera);
    }

    public virtual void DrawShapes(Camera camera) { }
}
