using System.IO;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

public static partial class Phone
{
    const int MostCalls = 1000;

    /// <summary>What a test's file says about one method.</summary>
    internal sealed class Change
    {
        public JsonElement? returns;
        public double delay;
        public string throws, answer;
        public JsonElement? with;
    }

    sealed record Later(double due, bool onMain, Action action);

    static readonly List<PhoneCall> recorded = new();
    static readonly List<Later> later = new();
    static Dictionary<string, Change> changes = new();

    /// <summary>The change that holds for the call this thread is in, so that its callback follows it too.</summary>
    [ThreadStatic] static Change present;

    /// <summary>Whether that call answers through a callback, which then takes the delay.</summary>
    [ThreadStatic] static bool callsBack;

    /// <summary>Whether calls are kept for <see cref="calls"/>. On without a window.</summary>
    public static bool recording { get; set; }

    /// <summary>The last thousand calls, oldest first.</summary>
    public static PhoneCall[] calls
    {
        get { lock (recorded) return recorded.ToArray(); }
    }

    /// <summary>
    /// Changes answers by a JSON file. Under "full.Class.method" stand any of: "returns" (a value), "throws" (a message),
    /// "delay" (seconds), "answer" (the callback's method) and "with" (a list of its arguments).
    /// </summary>
    public static void UseAnswers(string path)
    {
        var read = new Dictionary<string, Change>();
        using JsonDocument document = JsonDocument.Parse(File.ReadAllBytes(path));
        foreach (JsonProperty method in document.RootElement.EnumerateObject())
        {
            var change = read[method.Name] = new Change();
            foreach (JsonProperty member in method.Value.EnumerateObject())
                switch (member.Name)
                {
                    case "returns": change.returns = member.Value.Clone(); break;
                    case "throws": change.throws = member.Value.GetString(); break;
                    case "delay": change.delay = member.Value.GetDouble(); break;
                    case "answer": change.answer = member.Value.GetString(); break;
                    case "with": change.with = member.Value.Clone(); break;
                    default: throw new FormatException(path + ": " + method.Name + " has '" + member.Name + "'; write returns, throws, delay, answer or with");
                }
        }
        changes = read;
    }

    /// <summary>
    /// Calls a callback back: on a worker thread, as a phone does, and never inside the call that asked.
    /// </summary>
    /// <param name="seconds">How long it takes, by the engine's clock.</param>
    /// <param name="onMain">For the few answers that the phone gives on the main thread.</param>
    public static void Answer(PhoneCallback callback, string method, object[] arguments = null, double seconds = 0, bool onMain = false)
    {
        if (callback is null) return;
        callsBack = true;
        Change change = present;
        if (change?.answer is not null) method = change.answer;
        if (change?.with is { } with) arguments = PhoneValues.List(with);
        seconds = Math.Max(seconds, change?.delay ?? 0);
        var answer = new Later(Clock.now + seconds, onMain, () => callback.Invoke(method, arguments ?? []));
        if (seconds <= 0) Give(answer);
        else lock (later) later.Add(answer);
    }

    static void Give(Later answer)
    {
        if (answer.onMain) Dispatcher.PostAsHost(answer.action);
        else Background.Run(answer.action);
    }

    /// <summary>Once a frame.</summary>
    internal static void GiveDueAnswers()
    {
        List<Later> due;
        lock (later)
        {
            if (later.Count == 0) return;
            due = later.FindAll(static a => a.due <= Clock.now);
            later.RemoveAll(due.Contains);
        }
        foreach (Later answer in due) Give(answer);
    }

    /// <summary>Runs a call as a test's file wants it.</summary>
    internal static object Run(string name, object[] arguments, Func<object> call)
    {
        if (recording)
            lock (recorded)
            {
                if (recorded.Count == MostCalls) recorded.RemoveAt(0);
                recorded.Add(new PhoneCall(name, arguments, Environment.CurrentManagedThreadId, MainThread.isCurrent));
            }
        Change before = present;
        Change change = present = changes.GetValueOrDefault(name);
        try
        {
            if (change?.throws is { } message) throw new PhoneException(message);
            callsBack = false;
            object value = call();
            // A slow answer holds the caller up, as it does on a phone.
            if (change is { delay: > 0 } && !callsBack) Thread.Sleep(TimeSpan.FromSeconds(change.delay));
            return change?.returns is { } returns ? PhoneValues.Read(returns) : value;
        }
        finally { present = before; }
    }

    static void ResetAnswers()
    {
        lock (recorded) recorded.Clear();
        lock (later) later.Clear();
        changes = new();
    }
}
