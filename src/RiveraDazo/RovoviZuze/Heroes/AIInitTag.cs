/*
 * Copies AIObj once for each entry of the current level's AILists while it awakes, so the level
 * must be chosen before that. Each copy gets its name, colour, place and tree settings from its
 * entry.
 */
using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Brings the computer heroes of the level.</summary>
public class AIInitTag : Component
{
    const float Height = 1.5f;

    /// <summary>The template of all of them.</summary>
    public GameObject AIObj;

    public override void Awake()
    {
        foreach (AiInfo info in RovoviZuzeGameEnter.Instance.CurrentLevelConfig.AILists)
        {
            GameObject hero = Copy(AIObj, transform);
            hero.name = info.Name;
            hero.GetComponent<PlayerAIComponent>().ColorType = (BarColorType)info.ColorType;
            hero.transform.position = new Vector3((float)info.PX, Height, (float)info.PZ);
            foreach (BehaviourTree tree in hero.GetComponents<BehaviourTree>())
            {
                // The tree of group 1 needs a TreeRandom, which takes the entry's least and most;
                // the others take only the speed.
                if (tree.group != 1) tree.SetVariable("MoveSpeed", (float)info.SpeedValue);
                else (tree.Find<TreeRandom>().least, tree.Find<TreeRandom>().most) = (info.MinValue, info.MaxValue);
            }
        }
    }
}
