/*
 * Shows one skill description and then destroys its own object. Show checks and fills in the data
 * and starts Play, which slides the bubble up, waits for the collection's ShowDuring and calls
 * UnloadObject. The manager has to be set before that wait begins.
 */
using System.Collections;

namespace Ostrel.Battle;

/// <summary>Who uses which skill, and what it does: slides up, stays for a moment and goes.</summary>
[ScriptSlots]
public class BattleSkillDetailBubble : Component
{
    [NotStored] public BattleTalkingBubbleManager manager;
    public Image CharImg;
    public Label Name, SkillName, SkillDescription;
    Rectangle ThisRect;
    Vector2 OriginPos = new(0, -500);
    string char_name, char_skill, char_desc;

    /// <param name="strArr">"name", "skill" and "desc", and the name of the picture.</param>
    /// <param name="sp">The picture.</param>
    public void Show(Dictionary<string, string> strArr, Sprite sp)
    {
        // Three entries are required, but not which keys: a missing key gives a null text.
        if (strArr.Count <= 2 || sp == null)
        {
            Log.Error(strArr.Count <= 2 ? "技能详情文本信息缺失！" : "技能详情图片信息缺失！");
            UnloadObject();
            return;
        }
        Name.text = char_name = strArr.GetValueOrDefault("name");
        SkillName.text = char_skill = strArr.GetValueOrDefault("skill");
        SkillDescription.text = char_desc = strArr.GetValueOrDefault("desc");
        CharImg.sprite = sp;
        ThisRect = (Rectangle)transform;
        ThisRect.offsetMin = OriginPos;
        StartTask(Play());
    }

    public IEnumerator Play()
    {
        while (ThisRect.offsetMin.y < -0.01f)
        {
            // Covers a share of the rest each frame: at 0.02 seconds, -500 becomes -400, then
            // -320. It only nears zero, hence the -0.01 limit; a frame of 0.1 seconds or more
            // lands at once.
            ThisRect.offsetMin = Vector2.Lerp(ThisRect.offsetMin, Vector2.zero, Math.Clamp(Clock.deltaTime * 10, 0, 1));
            yield return null;
        }
        for (float elapsed = 0; elapsed < manager.collection.ShowDuring;)
        {
            elapsed += Clock.deltaTime;
            yield return null;
        }
        UnloadObject();
    }

    public void UnloadObject()
    {
        // Clears the manager's reference only if it still points here, so a newer bubble stays
        // registered.
        if (manager != null && manager.skillDetailBubble == this) manager.skillDetailBubble = null;
        Destroy(gameObject);
    }
}
