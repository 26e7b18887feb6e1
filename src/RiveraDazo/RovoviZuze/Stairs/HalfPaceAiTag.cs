/// <summary>Stands on a step and stops whoever has nothing to pay for it. Kept: a step that was paid for once carries everybody.</summary>
public class HalfPaceAiTag : Component
{
    HalfPaceTag halfPaceTag;
    Collider _boxCollider;

    public override void Awake()
    {
        halfPaceTag = GetComponentInParent<HalfPaceTag>();
        _boxCollider = GetComponent<Collider>();
        _boxCollider.isTrigger = false;
    }

    public override void OnCollisionEnter(Collision collision)
    {
        if (!collision.gameObject.TryGetComponent(out PlayerHeroComponent hero)) return;
        if (halfPaceTag.GetColorType() != hero.ColorType)
        {
            if (hero.Count < 1) return;
            hero.Remove();
            halfPaceTag.SetColor(hero);
        }
        _boxCollider.isTrigger = true;
    }
}
