namespace ZAZIzeves.MapScripts;

/// <summary>Writes a level's number on its pin.</summary>
public class MapLevelNumber : Component
{
    public TextMesh text;

    public override void Start() => text.text = GetComponentInParent<MapLevel>(inactiveToo: true).Number.ToString();
}
