/*
 * Decodes a picture and cuts it into sprites as its content node says. Read returns the picture
 * itself and hands the sprites, with an atlas that holds them all, to the source as parts. Sprite
 * checks one entry against the size of the picture, and Numbers supplies its lists or their
 * defaults.
 */
using System.IO;

namespace Engine;

/// <summary>
/// Reads pictures. The file beside it may say <c>pixelsPerUnit</c> (100), <c>smooth</c> (true), <c>repeated</c> (false),
/// <c>outlined</c> (false) and <c>sprites</c> with name, rect, pivot, border and their own <c>outlined</c>; without sprites
/// the whole picture is one, named like the file.
/// </summary>
sealed class PictureReader(string handled) : AssetReader
{
    public override string ending => handled;
    public override bool isRecord => false;

    public override EngineObject Read(AssetSource source)
    {
        string name = Path.GetFileNameWithoutExtension(source.path);
        Picture picture = Picture.FromFile(source.bytes);
        if (picture == null) throw new InvalidDataException("the picture is damaged");
        ContentNode node = source.node;
        picture.name = name;
        picture.smooth = node["smooth"].Bool(true);
        picture.repeated = node["repeated"].Bool();

        var atlas = new SpriteAtlas { name = name };
        float unit = node["pixelsPerUnit"].Float(100);
        // Holds for the sprites that don't say it themselves.
        bool outlined = node["outlined"].Bool();
        foreach ((_, ContentNode sprite) in node["sprites"].items) Add(Sprite(sprite, picture, unit, outlined));
        // An empty list of sprites counts like a missing one; the single sprite covers the whole
        // picture, with its pivot in the middle.
        if (atlas.spriteCount == 0) Add(new Sprite(picture, new Rect(0, 0, picture.width, picture.height), new Vector2(0.5f, 0.5f), unit) { name = name, outlined = outlined });
        source.AddPart("", atlas);
        return picture;

        // Keeps atlas and parts in step: a sprite goes into both, as a part under its own name.
        void Add(Sprite sprite)
        {
            atlas.Add(sprite);
            source.AddPart(sprite.name, sprite);
        }
    }

    static Sprite Sprite(ContentNode node, Picture picture, float unit, bool outlined)
    {
        float[] r = Numbers(node["rect"], [0, 0, picture.width, picture.height]), pivot = Numbers(node["pivot"], [0.5f, 0.5f]), border = Numbers(node["border"], [0, 0, 0, 0]);
        // Touching the edge is allowed: in a picture 128 wide, x 96 with width 32 fits, and 97
        // doesn't. A width or height of 0 is refused.
        if (r[0] < 0 || r[1] < 0 || r[2] <= 0 || r[3] <= 0 || r[0] + r[2] > picture.width || r[1] + r[3] > picture.height)
            throw new FormatException(node.where + ": the sprite '" + node["name"].Text() + "' leaves its picture, which has " + picture.width + " × " + picture.height + " pixels");
        return new Sprite(picture, new Rect(r[0], r[1], r[2], r[3]), new Vector2(pivot[0], pivot[1]), unit, new Vector4(border[0], border[1], border[2], border[3]))
        {
            name = node["name"].Text(),
            outlined = node["outlined"].Bool(outlined),
        };
    }

    /// <summary>
    /// The default also sets the length: a written list must have as many numbers, so callers can
    /// index the result without checking.
    /// </summary>
    static float[] Numbers(ContentNode node, float[] otherwise)
    {
        if (!node.exists) return otherwise;
        float[] found = node.Floats();
        return found.Length == otherwise.Length ? found : throw new FormatException(node.where + ": here stand " + otherwise.Length + " numbers, not " + found.Length);
    }
}
