using System.Collections;

namespace RiveraDazo.Kits;

/// <summary>Pictures from elsewhere.</summary>
public static class SpriteDownload
{
    /// <summary>Calls back with the whole picture as a sprite, or with none when it did not come.</summary>
    public static IEnumerator Load(string url, Action<Sprite> callback)
    {
        using WebRequest request = WebRequest.Get(url).Send();
        yield return request;
        if (request.isNetworkError) Log.Info(request.error);
        Picture picture = request.isNetworkError ? null : Picture.FromFile(request.bytes);
        callback?.Invoke(picture == null ? null : new Sprite(picture, new Rect(0, 0, picture.width, picture.height), new Vector2(0.5f, 0.5f)));
    }
}
