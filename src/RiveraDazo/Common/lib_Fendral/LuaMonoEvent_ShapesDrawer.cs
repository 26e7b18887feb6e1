/*
 * Opens one drawing session for each camera that passes the layer check, and calls the bound
 * script functions inside it. A camera can get two calls, its own first and then the one for all;
 * without a game instance only the last is made.
 */
using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>Scripts draw with <see cref="Sketch"/>: for the game's main camera, for its interface camera, and for all.</summary>
public class LuaMonoEvent_ShapesDrawer : LuaMonoEvent_ImmediateModeShapeDrawer
{
    public bool hasUICam, hasMainCam, hasAllCam;

    /// <summary>
    /// Bind reads this once, so the flags must be set before it; one switched on later finds no
    /// function to call.
    /// </summary>
    protected override IEnumerable<string> functions
    {
        get
        {
            if (hasMainCam) yield return "OnDrawShapesMainCam";
            if (hasUICam) yield return "OnDrawShapesUICam";
            if (hasAllCam) yield return "OnDrawShapes";
        }
    }

    public override void DrawShapes(Camera camera)
    {
        using Sketch.Session session = Sketch.Begin(camera);
        var game = VorqGame.Instance;
        if (game != null)
        {
            if (hasMainCam && camera == game.mainCam) Tell("OnDrawShapesMainCam", camera);
            if (hasUICam && camera == game.uiCam) Tell("OnDrawShapesUICam", camera);
        }
        if (hasAllCam) Tell("OnDrawShapes", camera);
    }
}
