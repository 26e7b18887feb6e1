namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

public static class SceneUiExtend
{
    public static Toggle[] getToggleGroupActiveToggles(ToggleGroup toggleGroup) => [.. toggleGroup.toggles.Where(static t => t.isOn)];

    /// <summary>Of the sprite that is shown; null without one.</summary>
    public static string getSpriteName(Image image) => image != null && image.overrideSprite != null ? image.overrideSprite.name : null;

    /// <summary>Shows a sprite of the table in place of the image's own, which comes back for an unknown name.</summary>
    public static void setSpriteName(Image image, string spriteName, SceneUiAtlas sceneUiAtlas)
    {
        if (image != null && sceneUiAtlas != null) image.overrideSprite = sceneUiAtlas.getSprite(spriteName);
    }

    /// <summary>Where on a canvas a thing in the world is seen.</summary>
    public static Vector2 WorldToUIPoint(Canvas canvas, Camera gameCamera, GameObject worldGo) =>
        canvas.rectangle.SeenAt(worldGo.transform.position, gameCamera, canvas.worldCamera);
}
