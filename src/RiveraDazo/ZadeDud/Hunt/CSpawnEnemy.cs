using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Where an enemy begins. It swims along the point's own right: turned by 180 degrees about y, it comes towards the player.</summary>
public class CSpawnEnemy : VorqMono
{
    /// <summary>The family.</summary>
    public int id;
    [NotStored] public CEatFishFish fish;

    CEatFishFish Template() => fish = ((EatFishConfigMgr)Managers.config).FishList.Find(one => one.groupId == id);

    public CEatFishFish GenerateEnemy()
    {
        CEatFishFish enemy = Copy(Template(), transform);
        enemy.transform.SetPose(transform.position, transform.rotation);
        return enemy;
    }

    /// <summary>For the tools: shows who comes from here.</summary>
    public void LookImage() { if (TryGetComponent(out SpriteRenderer picture)) picture.sprite = Template().GetComponentInChildren<SpriteRenderer>(true).sprite; }

    public void HideImage() { if (TryGetComponent(out SpriteRenderer picture)) picture.sprite = null; }
}
