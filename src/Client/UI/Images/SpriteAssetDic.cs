/// <summary>Marks objects for authoring tools.</summary>
[ScriptSlots]
public class SpriteAssetDic : Component
{
    public static string JsonPath = "Assets/UI/sprite_asset_dic.txt";
}
