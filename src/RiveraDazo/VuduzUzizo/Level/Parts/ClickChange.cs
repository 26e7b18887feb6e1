namespace vuskVuduzUzizo.Scripts;

/// <summary>Shows its next picture with each press, and tells "EAT_MAINITEM_END" with the last one.</summary>
public class ClickChange : Component
{
    public Texture[] TextureArray;
    public int TextureIndex;

    /// <summary>So many pictures before the end it stops and stays; with 0 it vanishes after the last one.</summary>
    public int offset;
    [NotStored] public SpriteRenderer spriteRenderer;

    public override void Awake() => spriteRenderer = GetComponent<SpriteRenderer>();

    public override void OnEnable()
    {
        if (TextureArray is not null && TextureIndex < TextureArray.Length) Show();
    }

    public override void OnMouseDown()
    {
        if (!enabled || TextureArray is not { Length: >= 2 } || TextureArray.Length < TextureIndex) return;
        TextureIndex++;
        if (TextureIndex < TextureArray.Length - offset)
        {
            Show();
            return;
        }
        if (offset < 1) gameObject.SetActive(false);
        else
        {
            Show();
            enabled = false;
        }
        EventManager.Instance.TriggerEvent(EventDefine.EAT_MAINITEM_END);
    }

    void Show()
    {
        Sprite old = spriteRenderer.sprite;
        spriteRenderer.sprite = new Sprite(TextureArray[TextureIndex], old.rect, new Vector2(0.5f, 0.5f), old.pixelsPerUnit);
    }
}
