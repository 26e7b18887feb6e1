using Dovvin.Utils;

namespace Dovvin.GOP;

/// <summary>Varies place, turn, size and brightness of scenery; marked objects get another brightness in each run.</summary>
public class GORandomizer : Component, GOComponent
{
    public bool randomPosition, individualAxisPos = true;
    public Vector3 minPositionDelta = new(-1, 0, -1), maxPositionDelta = new(1, 0, 1);
    public bool randomRotation, individualAxisRot = true;

    /// <summary>In degrees.</summary>
    public Vector3 minEulerDelta = new(0, -180, 0), maxEulerDelta = new(0, 180, 0);

    /// <summary>Turns by whole steps of so many degrees; none when zero.</summary>
    public Vector3 fixRotationStep;
    public bool randomScale, individualAxisScale;
    public Vector3 minScaleDelta = new(-0.5f, -0.5f, -0.5f), maxScaleDelta;
    public bool brightnessVariation, dontChangeAlpha = true;
    public float darkestValue = 0.8f, brightestValue = 1.2f;
    public bool randomizeChildren = true;
    MaterialBlock propBlock;

    public void Register() { }
    public void DeRegister() { }

    public override void Start()
    {
        propBlock = new MaterialBlock();
        foreach (Marker marker in FindObjects<Marker>()) DoColorVariateCheck(marker.gameObject);
    }

    public void RandomizeMass(IEnumerable<GameObject> gos, Vector3 axis, bool snapToGrid) { foreach (GameObject go in gos) RandomizeTransform(go, axis, false); }

    /// <summary>Between the two, with one draw for all axes or one for each.</summary>
    static Vector3 Between(Vector3 min, Vector3 max, bool individual)
    {
        var each = new Vector3(Maths.Lerp(min.x, max.x, Chance.value), Maths.Lerp(min.y, max.y, Chance.value), Maths.Lerp(min.z, max.z, Chance.value));
        return individual ? each : min + (max - min) * Chance.value;
    }

    static float Steps(float step) => step == 0 ? 0 : step * (int)(Chance.value * (int)(360 / step));

    // Kept: the last argument changes nothing.
    public void RandomizeTransform(GameObject go, Vector3 axis, bool snapToGrid)
    {
        if (!enabled) return;
        Transform placed = go.transform;
        if (randomPosition) placed.position += Between(minPositionDelta, maxPositionDelta, individualAxisPos);
        if (randomRotation)
        {
            Vector3 turn = Between(minEulerDelta, maxEulerDelta, individualAxisRot);
            if (fixRotationStep != Vector3.zero)
            {
                fixRotationStep = new(Math.Clamp(fixRotationStep.x, 0, 360), Math.Clamp(fixRotationStep.y, 0, 360), Math.Clamp(fixRotationStep.z, 0, 360));
                turn = new(Steps(fixRotationStep.x), Steps(fixRotationStep.y), Steps(fixRotationStep.z));
            }
            placed.Rotate(turn);
        }
        if (randomScale) Resize(placed, Between(minScaleDelta, maxScaleDelta, individualAxisScale), axis);
        if (brightnessVariation) DoRandomBrightness(go);
    }

    /// <summary>On a level surface the object keeps its base there.</summary>
    static void Resize(Transform placed, Vector3 change, Vector3 axis)
    {
        MeshRenderer shown = placed.GetComponentInChildren<MeshRenderer>();
        if (shown == null || shown.sharedMesh == null) return;
        Vector3 before = placed.localScale, after = Vector3.Scale(before, Vector3.one + change);
        placed.localScale = after;
        Bounds bounds = shown.sharedMesh.bounds;
        float half = bounds.extents.y, share = bounds.center == Vector3.zero || half == 0 ? 1 : 1 - bounds.center.y / half;
        if (axis == Vector3.up) placed.position -= Vector3.up * ((half * before.y - half * after.y) * share);
    }

    public void DoColorVariateCheck(GameObject go)
    {
        if (!enabled) return;
        Renderer shown = go.GetComponent<Renderer>();
        if (shown != null && VariesColor(go)) RandomColor(shown);
        foreach (Transform child in go.transform) DoColorVariateCheck(child.gameObject);
    }

    // An object may have markers for other things, too.
    static bool VariesColor(GameObject go) => Array.Exists(go.GetComponents<Marker>(), m => m.typeCode == MarkerCode.RandomColor);

    public void DoRandomBrightness(GameObject go)
    {
        if (!enabled) return;
        Renderer shown = go.GetComponent<Renderer>();
        if (shown != null) RandomColor(shown);
        if (!randomizeChildren) return;
        foreach (Transform child in go.transform) DoRandomBrightness(child.gameObject);
    }

    public void RandomColor(Renderer renderer)
    {
        if (!enabled) return;
        if (propBlock == null) propBlock = new MaterialBlock();
        renderer.GetBlock(propBlock);
        Color own = renderer.sharedMaterial.color, scaled = own * Maths.Lerp(darkestValue, brightestValue, Chance.value);
        if (!VariesColor(renderer.gameObject)) renderer.gameObject.AddComponent<Marker>();
        propBlock.SetColor("_Color", new Color(scaled.r, scaled.g, scaled.b, dontChangeAlpha ? own.a : scaled.a));
        renderer.SetBlock(propBlock);
    }
}
