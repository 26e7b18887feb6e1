/*
 * Damages three valid samples at random and hands each to its own reader: bundle list, update file
 * or server list. A text may be refused, but an exception fails the test and prints the input that
 * caused it. The readers run in turn on one updater, and a count of the accepted texts guards
 * against a run in which nearly everything is refused at once.
 */
using System.Reflection;
using System.Text;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Common;

namespace Client.Tests.Update;

/// <summary>
/// The readers of the update service's files take whatever a line or a stranger's server makes of them. OSTREL_INPUTS sets how
/// many changed files are tried.
/// </summary>
public class MalformedInputTests : EngineTest
{
    /// <summary>
    /// Even unchanged, this holds an entry with two fields beside one with five, and a null.
    /// </summary>
    const string List = """{"isDirty":false,"list":{"words/a.txt":["current","0123456789abcdef","120","4711","0"],"b":["1","2"]},"key2mark":{"allmarks":["m"]},"mark2list":{"m":["b"]},"langkey2mark":{"en":["e"]},"langmark2list":{"e":["b"]},"acc":null}""";
    const string UpdateFile = """{"version":12,"files_url":"http://a.b/resource/120/files.txt","update_urls":["http://a.b/update.json"],"use_file2_zip":"true","reviewing_version":-1,"md5":{"a0":"00"}}""";
    const string Servers = """{"server_list":[{"server_id":"1","server_name":"x","tcp_ip_port":["1.2.3.4:5"],"real_ip":["a:1"],"is_new":true,"region_id":2,"udp_ip_port":["b:2"]}],"connect_test":[{"ip":["a"],"domain":["b"]}]}""";

    /// <summary>
    /// Besides structure characters there are numbers too large for a double or a 64-bit integer, a
    /// lone surrogate, a raw zero character and nested openings.
    /// </summary>
    static readonly string[] pieces = ["\"", "{", "}", "[", "]", ",", ":", "null", "true", "-1", "1e999", "99999999999999999999", "\\u0000", "\\ud800", "\0", "é", "[[[[", "\"list\":", "/resource/", "/files"];

    /// <summary>
    /// Makes one to four edits, each on the result of the one before. Cutting at position 0 can
    /// leave an empty text, which ends the loop, since there is no position left to draw.
    /// </summary>
    static string Changed(string text, System.Random random)
    {
        var changed = new StringBuilder(text);
        for (int count = random.Next(1, 5); count > 0 && changed.Length > 1; count--)
        {
            // The length is clipped to what remains after the position: at 98 of 100 characters it
            // is at most 2.
            int at = random.Next(changed.Length), length = Math.Min(random.Next(1, 12), changed.Length - at);
            switch (random.Next(5))
            {
                case 0: changed.Remove(at, length); break;
                case 1: changed.Insert(at, pieces[random.Next(pieces.Length)]); break;
                case 2: changed[at] = (char)random.Next(1, 300); break;
                case 3: changed.Insert(random.Next(changed.Length), changed.ToString(at, length)); break;
                case 4: changed.Length = at; break;
            }
        }
        return changed.ToString();
    }

    [Fact]
    public void No_changed_file_breaks_a_reader()
    {
        int count = int.TryParse(Environment.GetEnvironmentVariable("OSTREL_INPUTS"), out int wanted) ? wanted : 20000;
        // The fixed seed gives the same inputs in each run, so the number in a failure message can
        // be reached again; a higher count only adds inputs at the end.
        var random = new System.Random(11);
        AssetsUpdator updator = new GameObject("Updator").AddComponent<AssetsUpdator>();
        errors.Clear();
        // The method is found by its name at run time, so renaming it breaks this line without a
        // compiler error. A delegate lets the reader's own exception through, where Invoke would
        // wrap it.
        var parse = typeof(AssetsUpdator).GetMethod("ParseUpdateJson", BindingFlags.Instance | BindingFlags.NonPublic).CreateDelegate<Action<string, Dictionary<string, object>>>(updator);
        int lists = 0, files = 0, servers = 0;
        Log.enabled = false;
        for (int i = 0; i < count; i++)
        {
            string text = Changed((i % 3) switch { 0 => List, 1 => UpdateFile, _ => Servers }, random);
            try
            {
                // The remainder that chose the sample also chooses the reader. An accepted list is
                // queried entry by entry and written out again, because a bad field may only
                // matter when it is used.
                if (i % 3 == 0 && hashCheck.Parse(text, "", "en", "") is { list: not null } list)
                {
                    lists++;
                    foreach (string name in list.GetListKeys().ToArray()) _ = list.GetSize(name) + list.GetCheckSum(name) + list.GetVer(name).Length;
                    _ = list.ToJson();
                }
                if (i % 3 == 1 && Json.ReadMap(text) is { } update)
                {
                    files++;
                    parse(text, update);
                }
                if (i % 3 == 2 && Json.ReadMap(text) is { } info)
                {
                    servers++;
                    updator.ReadServers(info);
                    // The instance is shared, so the servers of one input would otherwise still be
                    // there for the next.
                    Ostrel.Script.ServerInfo.Instance.Clear();
                }
            }
            catch (Exception e) { Assert.Fail("Input " + i + ": " + text + "\n" + e); }
        }
        Log.enabled = true;
        // With 20000 inputs each reader gets about 6667 and must accept more than 200. Below 100
        // inputs the division gives 0, and one accepted text of each kind is enough.
        Assert.True(Math.Min(lists, Math.Min(files, servers)) > count / 100, $"Too few inputs are read at all: {lists} lists, {files} update files, {servers} server lists");
    }
}
