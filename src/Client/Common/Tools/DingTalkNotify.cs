using System.Net.Http;
using System.Text;
using Ostrel.Common;

/// <summary>Posts messages of the build tools to a team's chat groups. Addresses and labels are settings.</summary>
public static class DingTalkNotify
{
    public enum DingTalkGroup { Common, Domestic, Overseas }

    public class GroupInfo { public string groupName, hookUrl, key; }

    static Dictionary<DingTalkGroup, GroupInfo> dicGroupInfo;

    static Dictionary<DingTalkGroup, GroupInfo> Groups()
    {
        if (dicGroupInfo is not null) return dicGroupInfo;
        var found = new Dictionary<DingTalkGroup, GroupInfo>();
        foreach (DingTalkGroup group in Enum.GetValues<DingTalkGroup>())
        {
            string setting = "chat_" + group.ToString().ToLowerInvariant();
            found[group] = new GroupInfo { groupName = group.ToString(), hookUrl = Settings.Need(setting + "_url"), key = Settings.Need(setting + "_key") };
        }
        // Kept only when it is whole: a missing setting is named each time.
        return dicGroupInfo = found;
    }

    /// <summary>Does not wait for the answer.</summary>
    public static void SendNotify(DingTalkGroup group, string content)
    {
        GroupInfo info = Groups()[group];
        string message = Json.Write(new Dictionary<string, object>
        {
            ["msgtype"] = "text",
            ["text"] = new Dictionary<string, object> { ["content"] = info.key + ": " + content },
        });
        var client = new HttpClient();
        client.PostAsync(info.hookUrl, new StringContent(message, Encoding.UTF8, "application/json")).ContinueWith(answer =>
        {
            // Read, so that a failure does not come back as an unobserved one. Delivery is not reported.
            _ = answer.Exception;
            client.Dispose();
        });
    }
}
