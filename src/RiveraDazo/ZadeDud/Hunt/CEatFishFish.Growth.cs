/*
 * Turns a fish's number into growth. UpdateFishValue stores the number and asks JudgeLevelUp,
 * which starts LevelUp when the stage's threshold is reached. Only one growth runs at a time,
 * guarded by isLevelUp; its end judges again, so a large gain climbs stage by stage. Enemies
 * merely change scale, while the player changes body and triggers.
 */
namespace RiveraDazo.ZadeDud.EatFish;

public partial class CEatFishFish
{
    /// <summary>Seconds in which an enemy and the player grow.</summary>
    const float EnemyGrowth = 0.5f, PlayerGrowth = 1;

    /// <summary>What each stage adds to how far a growing player pulls, and to what the camera shows.</summary>
    const float PullStep = 0.8f, ViewStep = 0.6f;
    const float LeastView = 10;

    public void UpdateFishValue(int value)
    {
        if (isDead) return;
        fishValue = value;
        JudgeLevelUp();
        if (isPlayer) referee.UpdateProgress(fishValue);
        currentFightFollow.SetNum(fishValue * referee.LevelConfig.MG, false);
    }

    public bool JudgeLevelUp()
    {
        // A nextgrade below 1 marks the last stage. During a growth the number is still stored,
        // and judged when that growth ends.
        if (CurFishLevel.nextgrade < 1 || isLevelUp) return false;
        int after = listLevelCsv.Find(row => row.id == CurFishLevel.id + 1).nextgrade;
        // True if the number also passes the following threshold. With thresholds 10 and 25, a
        // jump to 30 makes the first growth skip sound, effect and zoom.
        isRepeatLevelUp = after >= 1 && fishValue >= after;
        if (fishValue < CurFishLevel.nextgrade) return false;
        sFishLevelConfig next = listLevelCsv.Find(row => row.id == CurFishLevel.nextid);
        if (next.id == 0) return false;
        LevelUp(next);
        return true;
    }

    public void LevelUp(sFishLevelConfig nextLevel)
    {
        isLevelUp = true;
        SetAllCollider(gameObject, false);
        if (!isPlayer)
        {
            CurFishLevel = nextLevel;
            transform.TweenScale(Size(nextLevel), EnemyGrowth).OnEnd(() =>
            {
                Wake();
                isLevelUp = false;
                // Must follow the clearing of isLevelUp, or it would return at once.
                JudgeLevelUp();
            });
            return;
        }
        // Uses the stage being left: an id 2 above groupid pulls within 1.6, an equal one within
        // 0.
        LevelUpSkill((CurFishLevel.id - CurFishLevel.groupid) * PullStep);
        // Look is asked before CurFishLevel changes for the old body, and again afterwards for the
        // new one.
        Look().goLeve.SetActive(false);
        eatTrigger2D.onTriggerEnter -= ONTriggerEnter;
        CurFishLevel = nextLevel;
        OnStartLevelUp();
        sFishLevel look = Look();
        look.goLeve.SetActive(true);
        if (look.eatTrigger2D != null)
        {
            (eatTrigger2D, preEatTrigger2D) = (look.eatTrigger2D, look.preEatTrigger2D);
            eatTrigger2D.onTriggerEnter += ONTriggerEnter;
            preEatTrigger2D.onTriggerEnter += ONPreTriggerEnter;
        }
        transform.localScale = new Vector3(0.7f, 0.7f, 1);
        transform.TweenScale(Vector3.one, PlayerGrowth).Ease(Ease.CubicOut).OnStart(() => transform.right = Vector3.right).OnEnd(() =>
        {
            OnExitLevelUp();
            isLevelUp = false;
            JudgeLevelUp();
            Wake();
        });
    }

    void OnStartLevelUp()
    {
        if (!isRepeatLevelUp)
        {
            Managers.Feel(HapticType.MediumImpact);
            Managers.Play("Bubble_FishGrow");
            Managers.effects.PlayVfxForAWhile("EF_ZadeDud_EatFishEvolute", 1.2f, transform.position, Rotation.identity);
        }
        SetMotion();
        Calm();
    }

    void OnLevelUp() { }

    void OnExitLevelUp()
    {
        if (!isRepeatLevelUp) ShowSea(0.5f);
    }

    /// <summary>The larger he is, the more.</summary>
    void ShowSea(float duration) => Managers.cameras.ZoomWith2D((CurFishLevel.id - CurFishLevel.groupid) * ViewStep + LeastView, duration, null);
}
