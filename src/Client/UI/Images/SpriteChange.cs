/*
 * Counts steps freely and wraps the count into the list only when it shows a sprite.
 */
namespace Ostrel.UI;

/// <summary>Steps through a ring of sprites on the picture of its object.</summary>
[ScriptSlots]
public class SpriteChange : Component
{
    public Sprite[] spriteList;
    public int offset;

    Image m_Image;
    int m_SpriteListLength, m_Current;

    public override void Start()
    {
        // Until this runs the length is 0, so Change shows nothing, and the reset below drops its
        // steps.
        m_SpriteListLength = spriteList?.Length ?? 0;
        m_Image = GetComponent<Image>();
        m_Current = 0;
        Show();
    }

    public void Change(int step)
    {
        m_Current += step;
        Show();
    }

    void Show()
    {
        if (m_SpriteListLength == 0) return;
        int place = (m_Current + offset) % m_SpriteListLength;
        // The remainder keeps its sign: with 4 sprites, -1 becomes 3.
        m_Image.sprite = spriteList[place < 0 ? place + m_SpriteListLength : place];
    }
}
