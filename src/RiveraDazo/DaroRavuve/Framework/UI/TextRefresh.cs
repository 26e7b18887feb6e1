/*
 * Rebuilds the labels of a font after its texture has changed, at most once a frame for each font.
 * The texture event only flags the font's node in m_FontUpdateList, adding one for a font not met
 * before; LateUpdate then works through the flagged nodes and clears them. Awake lets the first
 * instance stand and destroys the object of a later one.
 */
using static System.FormattableString;

namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Builds texts anew whose font has a new texture. One in a scene is enough.</summary>
public class TextRefresh : Component
{
    /// <summary>A font, and whether its texts wait to be built.</summary>
    public class FontUpdateNode
    {
        public bool m_FontTextureRebuilt;
        public Font m_FontRebuilt;

        public FontUpdateNode(Font font)
        {
            m_FontRebuilt = font;
            Validate();
        }

        /// <summary>
        /// Flags the font for the next LateUpdate; a null font is left unflagged and only logged.
        /// </summary>
        public void Validate()
        {
            m_FontTextureRebuilt = m_FontRebuilt != null;
            if (!m_FontTextureRebuilt) Log.Warning("You need a actual font to validate!");
        }
    }

    static TextRefresh m_Instance;

    Action<Font> m_RebuildForFont;
    readonly List<FontUpdateNode> m_FontUpdateList = new();

    public override void Awake()
    {
        if (m_Instance != null)
        {
            Log.Error("There is only one TextRefresh instance allowed!");
            Destroy(gameObject);
            return;
        }
        m_Instance = this;
    }

    public override void Start()
    {
        // The event is static and would keep calling a destroyed component, so OnDestroy takes the
        // handler off. For a duplicate that never got here, that removal does nothing.
        Font.textureRebuilt += OnTextureRebuilt;
        m_RebuildForFont = Label.RebuildAll;
        Log.Info("Texts are built anew by " + m_RebuildForFont.Method.Name);
    }

    public override void OnDestroy() => Font.textureRebuilt -= OnTextureRebuilt;

    void OnTextureRebuilt(Font font)
    {
        // One node for each font: three events for a font in one frame set the same flag and cost
        // a single rebuild.
        FontUpdateNode node = m_FontUpdateList.Find(n => n.m_FontRebuilt == font);
        if (node is null) m_FontUpdateList.Add(new FontUpdateNode(font));
        else node.Validate();
    }

    public override void LateUpdate()
    {
        foreach (FontUpdateNode node in m_FontUpdateList)
        {
            // Nodes stay in the list for good, so a font may be gone by now; it is passed over.
            if (!node.m_FontTextureRebuilt || node.m_FontRebuilt == null) continue;
            Font font = node.m_FontRebuilt;
            m_RebuildForFont(font);
            Log.Info(Invariant($"Texture of dynamic font \"{font.name}\" is enlarged to {font.texture.width}x{font.texture.height}."));
            node.m_FontTextureRebuilt = false;
        }
    }
}
