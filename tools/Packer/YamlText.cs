/*
 * Builds a ContentNode tree from the parser's stream of events. Read steps over the stream and
 * document starts, then Node consumes one value and calls itself for each list item and map value,
 * so the parser must stand at a value's first event. Faults raised in Node are YamlExceptions like
 * the parser's own, and Read turns both into a FormatException.
 */
using System.IO;
using YamlDotNet.Core;
using YamlDotNet.Core.Events;

namespace Packer;

/// <summary>Turns YAML into nodes that know where they were written.</summary>
static class YamlText
{
    /// <param name="text">The whole file.</param>
    /// <param name="file">As faults name it.</param>
    /// <exception cref="System.FormatException">With file and line.</exception>
    public static ContentNode Read(string text, string file)
    {
        try
        {
            var parser = new Parser(new StringReader(text));
            parser.Consume<StreamStart>();
            // A text with only comments has no document and gives an empty node.
            if (parser.Accept<StreamEnd>(out _)) return new ContentNode { file = file, line = 1 };
            parser.Consume<DocumentStart>();
            return Node(parser, file);
        }
        catch (YamlException e) { throw new System.FormatException(file + ":" + e.Start.Line + ": " + e.Message); }
    }

    static ContentNode Node(IParser parser, string file)
    {
        // Taken first, because consuming an event moves Current on.
        int line = (int)parser.Current.Start.Line;
        // A plain ~ or null becomes empty text, but "null" in quotes stays a word.
        if (parser.TryConsume(out Scalar scalar))
            return new ContentNode
            {
                text = scalar.Style == ScalarStyle.Plain && scalar.Value is "" or "~" or "null" ? "" : scalar.Value,
                quoted = scalar.Style != ScalarStyle.Plain, file = file, line = line,
            };
        var node = new ContentNode { file = file, line = line };
        if (parser.TryConsume<SequenceStart>(out _))
        {
            while (!parser.TryConsume<SequenceEnd>(out _)) node.Add(null, Node(parser, file));
            return node;
        }
        // An alias such as *x ends here too.
        if (!parser.TryConsume<MappingStart>(out _)) throw new YamlException(parser.Current.Start, parser.Current.End, "Only maps, lists and texts are understood here");
        var keys = new HashSet<string>();
        while (!parser.TryConsume<MappingEnd>(out _))
        {
            Scalar key = parser.Consume<Scalar>();
            if (!keys.Add(key.Value)) throw new YamlException(key.Start, key.End, "'" + key.Value + "' stands here twice");
            node.Add(key.Value, Node(parser, file));
        }
        return node;
    }
}
