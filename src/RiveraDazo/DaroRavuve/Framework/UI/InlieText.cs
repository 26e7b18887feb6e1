using System.Globalization;
using System.Text.RegularExpressions;

namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A text with pictures in it, each written as &lt;quad name=coin size=20 width=1.5 /&gt;. (The name is fixed: templates use it.)</summary>
public class InlieText : Label
{
    static readonly Regex m_spriteTagRegex = new(@"<quad name=(.+?) size=(\d*\.?\d+%?) width=(\d*\.?\d+%?) />", RegexOptions.Singleline);

    [NotStored] public List<InlineSpriteInfor> listSprite = new();
    [NotStored] public List<SpriteTagInfor> listTagInfor = new();

    /// <summary>Where the pictures come from, by name; an unknown one shows the first.</summary>
    [NotStored] public SceneUiAtlas m_spriteAsset;

    /// <summary>Draws them; found below this text where it is not set.</summary>
    public SpriteGraphic m_spriteGraphic;

    public override void OnEnable()
    {
        base.OnEnable();
        if (m_spriteGraphic == null) m_spriteGraphic = GetComponentInChildren<SpriteGraphic>(true);
        if (m_spriteGraphic != null) m_spriteAsset = m_spriteGraphic.m_spriteAsset;
    }

    public override void SetVerticesDirty()
    {
        base.SetVerticesDirty();
        listTagInfor = [.. m_spriteTagRegex.Matches(text).Select(static tag => new SpriteTagInfor
        {
            name = tag.Groups[1].Value, index = tag.Index, size = new Vector2(Number(tag.Groups[2]) * Number(tag.Groups[3]), Number(tag.Groups[2])),
        })];
    }

    /// <summary>0 for a share, which means nothing here.</summary>
    static float Number(Group group) => float.TryParse(group.Value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float number) ? number : 0;

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        base.OnPopulateMesh(mesh);
        listSprite = new();
        if (m_spriteAsset == null || m_spriteGraphic == null || m_spriteAsset.sprites is not { Length: > 0 }) return;
        foreach (SpriteTagInfor tag in listTagInfor) listSprite.Add(Place(tag, mesh));
        m_spriteGraphic.Show(listSprite);
    }

    InlineSpriteInfor Place(SpriteTagInfor tag, MeshBuffer mesh)
    {
        int quad = layout.quads.FindIndex(q => q.index == tag.index);
        // The place that the text keeps free shows nothing itself.
        for (int i = 4 * quad; quad >= 0 && i < 4 * quad + 4; i++) mesh.SetVertex(i, mesh.GetVertex(i) with { uv0 = default });
        Vector3 at = Origin(tag, quad), wide = new(tag.size.x, 0, 0), high = new(0, tag.size.y, 0);
        Sprite sprite = m_spriteAsset.getSprite(tag.name);
        if (sprite == null) sprite = m_spriteAsset.sprites[0];
        Rect uv = sprite.uv;
        return new InlineSpriteInfor
        {
            textpos = at,
            vertices = [at, at + wide + high, at + wide, at + high],
            uv = [uv.min, uv.max, new Vector2(uv.xMax, uv.yMin), new Vector2(uv.xMin, uv.yMax)],
        };
    }

    /// <summary>Beside the character before it; a text that begins with a picture has it below its own anchor.</summary>
    Vector3 Origin(SpriteTagInfor tag, int quad)
    {
        if (tag.index == 0)
        {
            Vector2 size = rectangle.rect.size, anchor = new((int)alignment % 3 * 0.5f, 1 - (int)alignment / 3 * 0.5f);
            return new Vector3(anchor.x * size.x - size.x / 2, anchor.y * size.y - tag.size.y - size.y / 2);
        }
        if (quad < 0) return Vector3.zero;
        Rect own = layout.quads[quad].place;
        // Blanks have no quad: after one the picture stands at its own place.
        bool isBeside = quad > 0 && layout.quads[quad - 1].index == tag.index - 1;
        return isBeside ? new Vector3(layout.quads[quad - 1].place.xMax, layout.quads[quad - 1].place.yMin) : new Vector3(own.xMin, own.yMin);
    }
}
