/*
 * Keeps used text records and their scene objects in two separate stacks, and sets an object up
 * for one of two places. Ordinary texts sit under the manager like the template; texts of an
 * actor's bars start where the bars appear on the canvas, or hang on the bars when they are
 * started again. A record must be unbound before it goes back, since Unbind hands out the object
 * that belongs in the other stack.
 */
namespace Ostrel.Battle;

public partial class BattleFloatTextManager
{
    const string TextPath = "Tween/Text";

    /// <summary>
    /// A used record gets a new number too, so a number kept from an earlier text can't find the
    /// one that now uses its record.
    /// </summary>
    public BattleFloatText CreateFloatText()
    {
        BattleFloatText text = textPools.Count > 0 ? textPools.Pop() : new BattleFloatText();
        text.uuid = floatTextId++;
        return text;
    }

    public void DestryFloatText(BattleFloatText text) => textPools.Push(text);

    public GameObject CreateTextGO()
    {
        GameObject go = FreeGO();
        PlaceAsTemplate(go);
        return go;
    }

    /// <summary>
    /// For a text that is started again: it may hang on an actor's bars by now, so parent,
    /// position, scale and angle are all set anew.
    /// </summary>
    public void SetGO(GameObject go)
    {
        PlaceAsTemplate(go);
        Turn(go, template.transform.Find(TextPath).localEulerAngles);
    }

    /// <param name="role">The root of the actor's bars.</param>
    public GameObject CreateTextRoleGO(Transform role)
    {
        GameObject go = FreeGO();
        go.transform.SetParent(transform, false);
        Vector3 from = role.position;
        if (hub != null && hub.battleCamera != null)
        {
            // The ray runs from the bars to the camera, so where it crosses the canvas plane the
            // text covers the same spot on screen as the bars. If it misses the plane, the
            // position of the bars themselves is used.
            var ray = new Ray(from, hub.battleCamera.transform.position - from);
            if (m_CanvasPlane.Raycast(ray, out float distance)) from = ray.GetPoint(distance);
        }
        go.transform.position = from;
        Vector3 local = go.transform.localPosition;
        // Puts the text flat into the manager's plane, whatever depth is left from the bars.
        go.transform.localPosition = new Vector3(local.x, local.y, 0);
        go.transform.localScale = Vector3.one;
        Turn(go, Vector3.zero);
        return go;
    }

    /// <param name="Text">The object of a text that shows.</param>
    /// <param name="role">The root of the actor's bars.</param>
    public void SetTextRoleGO(GameObject Text, Transform role)
    {
        // From here on the object belongs to the bars and is destroyed with them; LateUpdate and
        // DestryTextGO both check for that.
        Text.transform.SetParent(role, false);
        Text.transform.localPosition = Vector3.zero;
        Text.transform.localScale = template.transform.localScale;
        Turn(Text, Vector3.zero);
    }

    public void DestryTextGO(GameObject go)
    {
        // It went with the bars that it hung on.
        if (go == null) return;
        if (go.activeSelf) go.SetActive(false);
        goPools.Push(go);
    }

    /// <summary>
    /// Takes a used object or copies the template. The caller still has to place it, and Bind turns
    /// it on.
    /// </summary>
    GameObject FreeGO()
    {
        while (goPools.Count > 0)
        {
            GameObject free = goPools.Pop();
            // An object can be destroyed while it lies in the stack; it is dropped and the next
            // one tried.
            if (free == null) continue;
            // Its last text may have had another outline and size, and a clip that left it elsewhere.
            Transform moved = free.transform.GetChild(0), still = template.transform.GetChild(0);
            (moved.localPosition, moved.localRotation) = (still.localPosition, still.localRotation);
            var model = template.transform.Find(TextPath).GetComponent<RichLabel>();
            foreach (RichLabel label in free.GetComponentsInChildren<RichLabel>(true))
                (label.outlineColor, label.outlineWidth, label.fontSize) = (model.outlineColor, model.outlineWidth, model.fontSize);
            return free;
        }
        return Copy(template, transform, false);
    }

    void PlaceAsTemplate(GameObject go)
    {
        go.transform.SetParent(transform, false);
        go.transform.localPosition = template.transform.localPosition;
        go.transform.localScale = template.transform.localScale;
    }

    static void Turn(GameObject go, Vector3 angles)
    {
        // An object without a child at that path is left as it is.
        if (go.transform.Find(TextPath).Exists(out Transform text)) text.localEulerAngles = angles;
    }
}
