/*
 * Sends the same number of timed GETs to two addresses and works out an average for each. Awake
 * reads the settings and makes the arrays; SendRequest starts the background tasks, which write
 * each cost into a slot of its own. When all tasks of one way are done, a continuation sorts that
 * array, averages its middle and sets the flag. Scripts should wait for the flag before they read
 * the valid times, since the middle means nothing in an unsorted array.
 */
using System.Globalization;
using System.Net.Http;
using System.Threading;

namespace Ostrel.Script;

/// <summary>Measures how long plain requests take by two ways, at most once in some days. Scripts read the results here.</summary>
[ScriptSlots]
public class ConnectTest : Component
{
    public enum CONNECT_TYPE { DIRECTLY = 1, INDIRECTLY = 2 }

    const string LastTime = "ConnectTest_lastTime";
    const string TimeFormat = "yyyy-MM-dd HH:mm:ss";

    // Fewer leave nothing between the fastest and the slowest.
    const int FewestResults = 3;

    static readonly HttpClient client = new(new SocketsHttpHandler { UseCookies = false }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>
    /// Set on another thread after the average is made; volatile lets a reader that sees true also
    /// see the sorted times.
    /// </summary>
    volatile bool m_bDirectlyComplete, m_bIndirectlyComplete;
    int m_parallelismNum, m_totalNum, m_validNum, m_timeOut;
    double[] arrDirectlyConnectTime, arrIndirectlyConnectTime;
    readonly List<System.Threading.Tasks.Task> m_directlyTaskList = new(), m_indirectlyTaskList = new();

    public override void Awake()
    {
        m_parallelismNum = Math.Max(1, Preferences.GetInt("ConnectTest_ParallelismNum", 1));
        m_totalNum = Math.Max(FewestResults, Preferences.GetInt("ConnectTest_totalNum", 5));
        // Leaves at least one result off at either end. A total of 3 or more keeps the upper bound
        // at 1 or above, without which Clamp would throw.
        m_validNum = Math.Clamp(Preferences.GetInt("ConnectTest_validNum", 3), 1, m_totalNum - 2);
        m_timeOut = Preferences.GetInt("ConnectTest_timeOut", 10000);
        arrDirectlyConnectTime = new double[m_totalNum];
        arrIndirectlyConnectTime = new double[m_totalNum];
    }

    /// <summary>Asks for a test: the first address is reached directly, the second is not.</summary>
    public void SendRequest(string url1, string url2)
    {
        DateTime now = Clock.utcNow.ToLocalTime();
        // The usual pause of 259200 seconds is three days. With no time stored the difference
        // counts from 1970, so the test runs; a clock set back gives a negative difference, and it
        // does not.
        if (Preferences.GetInt("ConnectTest_switch", 1) == 0
            || (now - GetDateTimeInPlayerPrefs(LastTime)).TotalSeconds < Preferences.GetInt("ConnectTest_coolDown", 259200))
        {
            Destroy(gameObject);
            return;
        }
        // Stored before the first request, so a test that fails also uses up the pause.
        SaveDateTimeInPlayerPrefs(LastTime, now);
        m_bDirectlyComplete = m_bIndirectlyComplete = false;
        // 0 marks a slot without an answer, so the values of an earlier test must go.
        Array.Clear(arrDirectlyConnectTime);
        Array.Clear(arrIndirectlyConnectTime);
        for (int i = 0; i < m_parallelismNum; i++)
        {
            m_directlyTaskList.Add(HttpPostFile(CONNECT_TYPE.DIRECTLY, i, AppendTime(url1)));
            m_indirectlyTaskList.Add(HttpPostFile(CONNECT_TYPE.INDIRECTLY, i, AppendTime(url2)));
        }
        // PostFile catches its own failures, so an unreachable address still leads here. The
        // average sorts the array in place and therefore has to wait for the last writer.
        System.Threading.Tasks.Task.WhenAll(m_indirectlyTaskList).ContinueWith(_ =>
        {
            double average = GetIndirectlyAverageConnectTime();
            m_bIndirectlyComplete = true;
            Log.Info("All indirectly complete , average cost : " + average.ToString(CultureInfo.InvariantCulture));
        });
        System.Threading.Tasks.Task.WhenAll(m_directlyTaskList).ContinueWith(_ =>
        {
            double average = GetDirectlyAverageConnectTime();
            m_bDirectlyComplete = true;
            Log.Info("All directly complete , average cost :" + average.ToString(CultureInfo.InvariantCulture));
        });
    }

    /// <summary>Past any cache on the way. Kept: "?" also after an address that has one.</summary>
    public string AppendTime(string path) =>
        string.Format(CultureInfo.InvariantCulture, "{0}?t={1}{2}", path, DateTime.UtcNow.Ticks / TimeSpan.TicksPerMinute, System.Random.Shared.Next(10000000));

    public System.Threading.Tasks.Task HttpPostFile(CONNECT_TYPE type, int index, string url) => Background.Run(() => PostFile(type, index, url));

    public void PostFile(CONNECT_TYPE type, int index, string url)
    {
        // Whole division: 6 requests on 2 tasks are 3 each, in slots 0 to 2 and 3 to 5. No two
        // tasks share a slot, so the writes need no lock.
        int count = m_totalNum / m_parallelismNum;
        for (int i = 0; i < count; i++)
        {
            try
            {
                double start = GetMilliseconds();
                using var limit = new CancellationTokenSource(m_timeOut);
                using var message = new HttpRequestMessage(HttpMethod.Get, url);
                using HttpResponseMessage answer = client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, limit.Token).GetAwaiter().GetResult();
                // Taken when the headers are there, without the body. A bad status throws on the
                // next line, so its time is not stored.
                double cost = GetMilliseconds() - start;
                answer.EnsureSuccessStatusCode();
                HttpRequestCallBack(type, i + index * count, cost);
            }
            catch (Exception e)
            {
                Log.Info(e.Message + " url:" + url);
            }
        }
    }

    public void HttpRequestCallBack(CONNECT_TYPE type, int index, double cost) =>
        (type == CONNECT_TYPE.DIRECTLY ? arrDirectlyConnectTime : arrIndirectlyConnectTime)[index] = cost;

    public bool GetDirectlyConnectComplete() => m_bDirectlyComplete;
    public bool GetIndirectlyConnectComplete() => m_bIndirectlyComplete;
    /// <summary>
    /// A copy, so scripts cannot change the results; once the flag is set it runs from fastest to
    /// slowest and not in the order of sending.
    /// </summary>
    public double[] GetDirectlyConnectTime() => arrDirectlyConnectTime.ToArray();
    public double[] GetIndirectlyConnectTime() => arrIndirectlyConnectTime.ToArray();
    public double[] GetValidDirectlyConnectTime() => Middle(arrDirectlyConnectTime).ToArray();
    public double[] GetValidIndirectlyConnectTime() => Middle(arrIndirectlyConnectTime).ToArray();
    public double GetDirectlyAverageConnectTime() => Average(arrDirectlyConnectTime);
    public double GetIndirectlyAverageConnectTime() => Average(arrIndirectlyConnectTime);

    /// <summary>
    /// With 5 results and 3 valid ones it starts at (5 - 3) / 2 = 1 and takes slots 1 to 3.
    /// </summary>
    Span<double> Middle(double[] times) => times.AsSpan((m_totalNum - m_validNum) / 2, m_validNum);

    double Average(double[] times)
    {
        Array.Sort(times);
        double sum = 0;
        // By ref, so the replaced value also stays in the array. With a limit of 10000, sorted
        // times 0, 0, 80, 95, 120 give 10000, 80 and 95, on average about 3392.
        foreach (ref double time in Middle(times))
        {
            // Kept: an answer within the first millisecond counts as none.
            if ((int)time == 0) time = m_timeOut;
            sum += time;
        }
        return sum / m_validNum;
    }

    /// <summary>
    /// Counts from 1970 in local time, so only the difference of two calls is of use.
    /// </summary>
    public double GetMilliseconds() => (DateTime.Now - new DateTime(1970, 1, 1)).TotalMilliseconds;

    /// <summary>1970 when there is none, or nothing readable.</summary>
    public DateTime GetDateTimeInPlayerPrefs(string key) =>
        DateTime.TryParseExact(Preferences.GetText(key), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime time) ? time : new DateTime(1970, 1, 1);

    /// <summary>
    /// Must write the very format that GetDateTimeInPlayerPrefs parses, or the pause would be lost.
    /// </summary>
    public void SaveDateTimeInPlayerPrefs(string key, DateTime time) => Preferences.SetText(key, time.ToString(TimeFormat, CultureInfo.InvariantCulture));
}
