/// <summary>The links that opened the client or arrived while it ran, oldest first. Scripts read and clear the list.</summary>
public static class DeepLink
{
    static readonly List<string> deeplinkSet = new();

    public static void AddDeepLink(string link)
    {
        if (deeplinkSet.Count == 0) Host.ended += deeplinkSet.Clear;
        deeplinkSet.Add(link);
    }

    public static List<string> GetDeepLink() => deeplinkSet;
}
