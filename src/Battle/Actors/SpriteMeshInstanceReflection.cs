/*
 * Lets callers that hold a plain Component read and write the material, sorting, colour and
 * combined flag of a SpriteMesh. Each call casts its argument and goes straight to the property,
 * so nothing is stored here.
 */
namespace Ostrel.Battle;

/// <summary>What cards may know of the pictures on flat figures' bones.</summary>
[ScriptSlots]
public static class SpriteMeshInstanceReflection
{
    /// <summary>
    /// The type that every cast below expects. Callers can use it to pick fitting components first,
    /// as another type ends in an InvalidCastException.
    /// </summary>
    public static readonly Type type = typeof(SpriteMesh);

    public static Material GetSharedMaterial(Component obj) => ((SpriteMesh)obj).sharedMaterial;
    public static void SetSharedMaterial(Component obj, Material mat) => ((SpriteMesh)obj).sharedMaterial = mat;
    public static int GetSortingOrder(Component obj) => ((SpriteMesh)obj).sortingOrder;
    public static void SetSortingOrder(Component obj, int order) => ((SpriteMesh)obj).sortingOrder = order;
    public static int GetSortingLayerID(Component obj) => ((SpriteMesh)obj).sortingLayerID;
    public static void SetSortingLayerID(Component obj, int layerID) => ((SpriteMesh)obj).sortingLayerID = layerID;
    public static Color GetColor(Component obj) => ((SpriteMesh)obj).color;
    public static void SetColor(Component obj, Color color) => ((SpriteMesh)obj).color = color;

    /// <summary>Whether a combiner draws it in its place.</summary>
    public static bool GetCombined(Component obj) => ((SpriteMesh)obj).combined;
    public static void SetCombined(Component obj, bool combined) => ((SpriteMesh)obj).combined = combined;
}
