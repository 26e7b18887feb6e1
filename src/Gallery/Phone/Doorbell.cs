namespace Gallery;

/// <summary>A class of the phone that the panel tries: it counts, keeps a name, and rings after a second.</summary>
[PhoneClass("gallery.Doorbell")]
public static class Doorbell
{
    public static string owner = "nobody";

    public static int Add(int a, int b) => a + b;
    public static void RingLater(PhoneCallback callback) => Phone.Answer(callback, "onRing", ["ding dong"], 1);
}
