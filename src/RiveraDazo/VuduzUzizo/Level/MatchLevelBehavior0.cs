namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A press sends the top card to the back; a heart fills for the one that is on top when the player asks for it.</summary>
public class MatchLevelBehavior0 : LevelBehavior
{
    /// <summary>The first one is on top.</summary>
    public List<SpriteRenderer> Cards;
    [NotStored] public int TopIndex;

    /// <summary>The right card.</summary>
    public int MatchIndex;

    /// <summary>Seconds until the heart is full.</summary>
    public float LoadTime = 1;

    [NotStored] public Image HeartLoading, Handle;
    [NotStored] public float timer;

    /// <summary>No heart is filling.</summary>
    [NotStored] public bool isPassed = true;

    /// <summary>A card is on its way to the back.</summary>
    [NotStored] public bool isMoving;

    bool solved;

    public override void Start()
    {
        for (int i = 0; i < Cards.Count; i++) Cards[i].sortingOrder = Cards.Count - i;
        MakeWidget("HeartLoading", heart =>
        {
            HeartLoading = heart.GetComponent<Image>();
            Handle = heart.transform.Find("Handle").GetComponent<Image>();
            heart.SetActive(false);
            // The title comes with the heart.
            base.Start();
        });
    }

    public override void OnMouseDown()
    {
        if (isMoving || !isPassed || solved) return;
        isMoving = true;
        GetComponent<Animator>().SetTrigger("Move" + (TopIndex + 1));
        TopIndex = (TopIndex + 1) % Cards.Count;
        foreach (SpriteRenderer card in Cards) card.sortingOrder++;
    }

    /// <summary>Called by the cards' animation: one has reached the back.</summary>
    public void SubSortOrder()
    {
        Cards[TopIndex == 0 ? Cards.Count - 1 : TopIndex - 1].sortingOrder = 1;
        isMoving = false;
    }

    /// <summary>Called by the template: this card shall be the one.</summary>
    public void Match()
    {
        if (solved || HeartLoading == null) return;
        isPassed = false;
        HeartLoading.gameObject.SetActive(true);
    }

    public override void Update()
    {
        if (isPassed) return;
        timer += Clock.deltaTime / LoadTime;
        Handle.fillAmount = timer;
        if (timer < 1) return;
        (isPassed, timer) = (true, 0);
        if (TopIndex == MatchIndex)
        {
            solved = true;
            ResMgr.Instance.LoadAsync<Texture>("Texture/Heart", Fill);
            Solve();
            GameMgr.I.ParticleCallback = OpenResultPanel;
            return;
        }
        HeartLoading.gameObject.SetActive(false);
        Handle.fillAmount = 0;
        GameMgr.I.PlayErrorX(false, Vector3.zero, 1, true, null);
    }

    void Fill(Texture full)
    {
        if (full == null || HeartLoading == null) return;
        var heart = HeartLoading.transform.Find("Heart").GetComponent<Image>();
        Vector2 size = heart.sprite.rect.size;
        heart.sprite = new Sprite(full, new Rect(0, 0, size.x, size.y), new Vector2(0.5f, 0.5f));
    }

    public void OpenResultPanel()
    {
        if (HeartLoading != null) Destroy(HeartLoading.gameObject);
    }

    public override void OnDestroy()
    {
        OpenResultPanel();
        // Begun anew during the ending, the next level would call it.
        if (GameMgr.I != null && GameMgr.I.ParticleCallback == OpenResultPanel) GameMgr.I.ParticleCallback = null;
        base.OnDestroy();
    }
}
