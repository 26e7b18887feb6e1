namespace CastleRaid;

/// <summary>A gate that multiplies the soldiers who pass, or takes some of them.</summary>
public class DrawThenArmyChangeNum : Component
{
    const float FlashTime = 0.1f;

    public SpriteRenderer picture;

    /// <summary>Shown for a moment when a soldier passes.</summary>
    public Sprite colliderSprite;
    public Sprite sprite;
    public TextMesh textMesh;
    public Vector2 pos, size;
    public string picturePath;

    /// <summary>How many each soldier becomes, or how many it still takes.</summary>
    public int num;
    public DTAEntityType entityType;
    public EdgeCollider2D edgeCollider;

    public override void Start()
    {
        textMesh.sortingLayerName = GetComponent<Renderer>().sortingLayerName;
        sprite = picture.sprite;
        Refresh();
    }

    public void Refresh()
    {
        DrawThenArmyHelp.SetSpriteSizeAndCollider(picture.transform, size);
        transform.localPosition = pos;
        SetText();
    }

    public void SetText()
    {
        entityType = DrawThenArmyHelp.GetDTAEntityType(gameObject);
        textMesh.text = entityType switch
        {
            DTAEntityType.ChangeNumMUL => "*" + num,
            DTAEntityType.ChangeNumSUB => "-" + num,
            _ => "",
        };
    }

    public void SetBgSprite(Action callback = null) => DrawThenArmyHelp.SetSprite(picture, picturePath, callback ?? Refresh);

    /// <summary>A soldier passes.</summary>
    public void DoTrigger()
    {
        if (entityType == DTAEntityType.ChangeNumSUB)
        {
            num--;
            if (num <= 0)
            {
                gameObject.SetActive(false);
                return;
            }
            SetText();
        }
        picture.sprite = colliderSprite;
        CancelCalls(nameof(RevertSprite));
        CallLater(nameof(RevertSprite), FlashTime);
    }

    public void RevertSprite() => picture.sprite = sprite;
}
