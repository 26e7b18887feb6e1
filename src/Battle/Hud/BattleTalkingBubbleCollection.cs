using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>The bubbles there are, and the pictures in them.</summary>
[ScriptSlots]
public class BattleTalkingBubbleCollection : DataAsset
{
    public List<BattleTalkingBubble> bubbles = new();
    public List<BattleIntroductionBubble> introductionBubbles = new();

    /// <summary>The first one belongs to camp 1.</summary>
    public List<Sprite> camps = new();

    /// <summary>The templates that suit the place asked for last.</summary>
    [NotStored] public List<BattleTalkingBubble> temp;
    public BattleSkillDetailBubble skillDetail;
    public SpriteAssets CharImage;

    /// <summary>Seconds that the details of a skill stay.</summary>
    public float ShowDuring = 0.4f;

    public override void OnEnable() => temp = new();

    /// <summary>Draws one of those that suit, also from a single one, so that replays draw alike.</summary>
    public BattleTalkingBubble SelectTalkingBubble(BubbleStyle styleFlag, BattleRandom random)
    {
        temp.Clear();
        foreach (BattleTalkingBubble bubble in bubbles)
            if ((bubble.style & styleFlag) != 0) temp.Add(bubble);
        return temp.Count == 0 ? null : temp[random.Range(0, temp.Count)];
    }

    public BattleIntroductionBubble SelectIntroductionBubble(BubbleStyle styleFlag) => introductionBubbles.Find(bubble => (bubble.style & styleFlag) != 0);
    public BattleSkillDetailBubble GetSkillDetailBubble() => skillDetail;
    public Sprite GetSpriteByCampID(int campID) => campID > 0 && campID <= camps.Count ? camps[campID - 1] : null;

    public Sprite GetCharImageByName(string name)
    {
        Log.Info("获取角色图片：" + name);
        return CharImage == null ? null : CharImage.GetSpriteByName(name);
    }
}
