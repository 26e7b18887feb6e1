/*
 * Finds the timeline of a chosen skill and answers the events that come while it plays. BindRoles
 * calls OnSkillTypeChange once the attacker is set, and registers OnHitHandler and
 * OnLuaCallBackHandler with the battle player. A hit starts the defenders' own directors through
 * Play; a callback changes the attacker's look or hides the first defender for a while. Opened
 * bundles stay in a dictionary until OnDestroy unloads them.
 */
using System.IO;
using Ostrel.Base;
using Ostrel.Battle;

public partial class SkillEditHelper
{
    const float HiddenSeconds = 3;

    /// <summary>Those of chosen skills, by file.</summary>
    readonly Dictionary<string, Bundle> opened = new();

    /// <summary>Takes the attacker's own timeline of the skill that the list names at <paramref name="index"/>.</summary>
    public void OnSkillTypeChange(int index)
    {
        SkilType = index; // Also for an attacker who is chosen later.
        if (attackNode == null || attackNode.card == null) return;
        // A copied actor has "(Clone)" in its name, which the file names lack: "hero(Clone)" with
        // skill "a" leads to "hero_a.timeline".
        string actor = attackNode.card.gameObject.name.Replace("(Clone)", ""), skill = skillDropdown == null ? "" : skillDropdown.options.ElementAtOrDefault(index)?.text;
        string path = "art/effects/timeline_battle/" + actor + "_" + skill + ".timeline", file = BaseLoader.GetStreamingAssetsPath() + path;
        if (File.Exists(file))
        {
            if (!opened.TryGetValue(file, out Bundle bundle)) opened[file] = bundle = Bundle.Open(file);
            director.timeline = bundle.Load<Timeline>(Path.GetFileNameWithoutExtension(path));
            return;
        }
        director.timeline = AttackTimeline;
        Log.Error("没有找到技能配置timeline文件：" + path);
    }

    public void OnDamageChange(float value)
    {
        attackDamage = value;
        if (damageText != null) damageText.text = value.ToString();
    }

    public void OnHitHandler(string param, Episode ep, EngineObject bindObject)
    {
        // dest_director, defenderNodes and hitActions run in step, so i means the same defender in
        // each.
        for (int i = 0; i < dest_director.Count; i++)
        {
            if (dest_director[i] == null) continue;
            if (!onebyone)
            {
                Play(dest_director[i], OnHitTimeline, hitActions[i]);
                continue;
            }
            // Stays 0 for a defender without bars, who then counts as dead.
            double left = 0;
            if (defenderNodes[i].Hud.Exists(out BattleHud bars))
            {
                // With 1000 hp and a damage of 400, 600 are left: OnHitTimeline plays and the loop
                // ends. At 0 or less OnDeadTimeline plays, and the next defender meets the full
                // damage.
                left = bars.hp - attackDamage;
                bars.ModifyHp((uint)attackNode.order, left);
            }
            Play(dest_director[i], left > 0 ? OnHitTimeline : OnDeadTimeline, hitActions[i]);
            if (left > 0) return;
            // Dead: the same hit goes on to the next one.
            dest_director[i] = null;
        }
    }

    public void OnLuaCallBackHandler(string param, Episode ep, EngineObject bindObject)
    {
        Log.Error(param);
        // What follows the first '#' is ignored, so "change,2#x" acts as "change,2".
        switch (param.Split('#')[0])
        {
            case "change,1": Change_avatar_call(1); break;
            case "change,2": Change_avatar_call(2); break;
            case "hideBody": StartTask(HideBody()); break;
        }
    }

    /// <param name="comInd">1 shows the attacker as a human, 2 as what it turns into.</param>
    public void Change_avatar_call(int comInd)
    {
        if (attackNode != null && attackNode.card != null && attackNode.card.animator != null) attackNode.card.animator.SetBool("IsHuman", comInd == 1);
    }

    System.Collections.IEnumerator HideBody()
    {
        SetCardModelActive(false);
        yield return Wait.Seconds(HiddenSeconds);
        SetCardModelActive(true);
    }

    /// <summary>Hides the first defender with all that stands around it, or shows it again.</summary>
    public void SetCardModelActive(bool isShow)
    {
        if (!defenderNodes.FirstOrDefault().Exists(out BattleActorNode node)) return;
        if (node.card != null)
        {
            node.card.gameObject.SetActive(isShow);
            if (node.card.standEffectObject != null) node.card.standEffectObject.SetActive(isShow);
        }
        // Only the first child is switched; the bars' own object stays active.
        if (node.Hud != null && node.Hud.transform.childCount > 0) node.Hud.transform.GetChild(0).gameObject.SetActive(isShow);
    }

    /// <summary>
    /// The brackets are needed: without them a null role would skip Exists, and the result would be
    /// a bool? that an if does not take.
    /// </summary>
    public void ResetHUD(Role role) { if ((role?.node).Exists(out BattleActorNode node) && node.Hud != null) node.Hud.ResetHud(); }
    public void ClearCard(GameObject actor) { if (actor.TryGetComponent(out Card card)) card.Clear(); }
}
