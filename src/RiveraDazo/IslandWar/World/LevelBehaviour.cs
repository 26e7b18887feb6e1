/*
 * Builds an island from a tree of JSON nodes and passes the battle's start and end on to what
 * stands there. InitLevel walks the tree; Place makes each child and sorts squads, buildings and
 * walls into three lists. Buildings and walls then get their values from the level's row, and
 * OnBattleStart releases all three groups.
 */
using System.Text.Json.Nodes;
using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The island of a level with all that stands on it, built from the level's file.</summary>
public class LevelBehaviour : Component
{
    readonly List<SoliderGroup> mGroupList = new();
    readonly List<BuildingBehaviour> mBuildingList = new();
    readonly List<Barricade> mBarricadeList = new();

    /// <summary>How many there are to break.</summary>
    public int BuildingNum { get; private set; }

    public void InitLevel(int levelId, JsonObject levelJson)
    {
        ConvertToGameObject(gameObject, levelJson);
        // Counted now, because OnBattleStart empties the list while the tally of broken buildings
        // still needs the number.
        BuildingNum = mBuildingList.Count;
        LevelStaticItem level = StaticPool.Get<LevelStatic>().GetByKey(levelId);
        foreach (BuildingBehaviour building in mBuildingList) building.Init(ECampType.Enemy, level);
        foreach (Barricade wall in mBarricadeList) wall.Init(ECampType.Enemy, level);
    }

    static Vector3 Vector(JsonObject node, string name) =>
        new(node.GetJsonValue<float>(name + ".x"), node.GetJsonValue<float>(name + ".y"), node.GetJsonValue<float>(name + ".z"));

    /// <summary>
    /// Sets one object's name, layer and pose, then makes its children depth first. Place has set
    /// the parent by then, so the file's local values hold relative to it.
    /// </summary>
    void ConvertToGameObject(GameObject made, JsonObject node)
    {
        made.name = node.GetJsonValue<string>("name");
        made.layer = node.GetJsonValue<int>("Layer");
        Vector3 turn = Vector(node, "LocalRotation");
        made.transform.SetLocalPose(Vector(node, "LocalPosition"), new Rotation(turn.x, turn.y, turn.z, node.GetJsonValue<float>("LocalRotation.w")));
        // Kept: without a scale it cannot be seen.
        made.transform.localScale = Vector(node, "LocalScale");
        if (node.GetJsonValue<JsonNode>("ChildArr") is not JsonArray children) return;
        foreach (JsonObject child in children.OfType<JsonObject>()) ConvertToGameObject(Place(child, made.transform), child);
    }

    GameObject Place(JsonObject node, Transform parent)
    {
        // Type 1 is a squad, whose ID picks formation and soldiers; every other node names its
        // template by path.
        if (node.GetJsonValue<int>("Type") == 1)
        {
            int soldier = node.GetJsonValue<int>("ID");
            SoliderGroup squad = SoliderGroup.Get(soldier, parent);
            squad.AddSolider(ECampType.Enemy, soldier);
            mGroupList.Add(squad);
            return squad.gameObject;
        }
        GameObject placed = PrefabPoolManager.Instance.Get(node.GetJsonValue<string>("PrefabPath"));
        placed.transform.SetParent(parent);
        if (placed.TryGetComponent(out BuildingBehaviour building)) mBuildingList.Add(building);
        else if (placed.TryGetComponent(out Barricade wall)) mBarricadeList.Add(wall);
        return placed;
    }

    public void OnBattleStart()
    {
        foreach (SoliderGroup squad in mGroupList) squad.ToBattle();
        foreach (BuildingBehaviour building in mBuildingList) building.ToBattle();
        // Buildings and walls are let go here, but squads stay listed until OnBattleRecycle
        // returns them.
        mBuildingList.Clear();
        foreach (Barricade wall in mBarricadeList) wall.ToBattle();
        mBarricadeList.Clear();
    }

    public void OnBattleRecycle()
    {
        // After ToBattle a squad no longer holds its soldiers, so only the formation goes back to
        // the pool here.
        foreach (SoliderGroup squad in mGroupList) squad.OnRecycle();
        mGroupList.Clear();
        Destroy(gameObject);
    }
}
