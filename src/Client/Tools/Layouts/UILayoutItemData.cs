/// <summary>Place, look and text settings of one element in a layout.</summary>
[Serializable]
public class UILayoutItemData
{
    /// <summary>Bits of the stored text alignment.</summary>
    const int Left = 1, Center = 2, Right = 4, Top = 0x100, Middle = 0x200, Bottom = 0x400;
    const int Cut = 1;

    public string strGameObjectPath = "";
    public Vector3 vec3LocalPosition, vec3LocalScale, vec3LocalEulerAngles;
    public Vector2 vec2Pivot, vec2offsetMax, vec2offsetMin, vec2SizeDelta, vec2AnchorMax, vec2AnchorMin;
    public bool isRectTran = true, isActive = true;
    public float fontSize;

    /// <summary>Kept in stored layouts; labels have one size.</summary>
    public bool fontAutoSize;
    public float fontSizeMin, fontSizeMax;
    public int fontStyle, fontAlignment = Center | Middle, fontOverflow;
    public bool fontEnableWordWrapping;

    public UILayoutItemData() { }

    public UILayoutItemData(string strPath, Transform tran)
    {
        strGameObjectPath = strPath;
        isActive = tran.gameObject.activeSelf;
        (vec3LocalPosition, vec3LocalScale, vec3LocalEulerAngles) = (tran.localPosition, tran.localScale, tran.localEulerAngles);
        isRectTran = false;
    }

    public UILayoutItemData(string strPath, Rectangle rectTran) : this(strPath, (Transform)rectTran)
    {
        (vec2Pivot, vec2offsetMax, vec2offsetMin) = (rectTran.pivot, rectTran.offsetMax, rectTran.offsetMin);
        (vec2SizeDelta, vec2AnchorMax, vec2AnchorMin) = (rectTran.sizeDelta, rectTran.anchorMax, rectTran.anchorMin);
        isRectTran = true;
        Label label = rectTran.GetComponent<Label>();
        if (label == null) return;
        (fontSize, fontStyle, fontEnableWordWrapping, fontOverflow) = (label.fontSize, (int)label.style, label.wrap, label.cut ? Cut : 0);
        int place = (int)label.alignment;
        fontAlignment = (Left << place % 3) | (Top << place / 3);
    }

    public void Apply(Transform element)
    {
        if (isRectTran && element is Rectangle rectangle)
        {
            (rectangle.localEulerAngles, rectangle.localScale) = (vec3LocalEulerAngles, vec3LocalScale);
            rectangle.anchoredPosition = Vector2.zero;
            (rectangle.pivot, rectangle.sizeDelta, rectangle.anchorMax, rectangle.anchorMin) = (vec2Pivot, vec2SizeDelta, vec2AnchorMax, vec2AnchorMin);
            (rectangle.offsetMax, rectangle.offsetMin) = (vec2offsetMax, vec2offsetMin);
            Label label = rectangle.GetComponent<Label>();
            if (label != null)
            {
                (label.fontSize, label.style, label.wrap, label.cut) = (fontAutoSize ? fontSizeMax : fontSize, (FontStyle)(fontStyle & 3), fontEnableWordWrapping, fontOverflow != 0);
                int column = (fontAlignment & Right) != 0 ? 2 : (fontAlignment & Center) != 0 ? 1 : 0, row = (fontAlignment & Bottom) != 0 ? 2 : (fontAlignment & Middle) != 0 ? 1 : 0;
                label.alignment = (Alignment)(row * 3 + column);
            }
        }
        else if (!isRectTran) (element.localPosition, element.localScale, element.localEulerAngles) = (vec3LocalPosition, vec3LocalScale, vec3LocalEulerAngles);
        element.gameObject.SetActive(isActive);
    }

    public override bool Equals(object obj) => obj is UILayoutItemData other && GetType().GetFields().All(f => Equals(f.GetValue(this), f.GetValue(other)));
    public override int GetHashCode() => strGameObjectPath.GetHashCode(StringComparison.Ordinal);
}
