namespace RiveraDazo.TableFootball;

public partial class TFPlayer
{
    public static void InitPlayers(ref GameData gameData) => Manager.Init(ref gameData);
    public static void ResetPlayers(ref GameData gameData) => Manager.Reset(ref gameData);
    public static void UpdatePlayers(ref GameData gameData) => Manager.Update(ref gameData);
    public static void FixedUpdatePlayers(ref GameData gameData) => Manager.FixedUpdate(ref gameData);
    public static void DisposePlayers(ref GameData gameData) => Manager.Dispose(ref gameData);
    public static TFPlayer FindNearestPlayer(Vector3 position) => Manager.FindNearestPlayer(position);

    /// <summary>All figures on the table.</summary>
    public static class Manager
    {
        /// <summary>In the order in which they came: for a level, that of the slots.</summary>
        public static readonly List<TFPlayer> globalPlayers = new();

        public static void Init(ref GameData gameData)
        {
            foreach (TFPlayer player in globalPlayers) player.Init(ref gameData);
            foreach (TFPlayer from in globalPlayers)
                foreach (TFPlayer to in globalPlayers)
                    if (!from.our && !to.our && from != to && Match(from.ID, to.ID)) (IdToHalfGround(to.ID) ? from.frontPassTarget : from.backPassTarget).Add(to);
        }

        public static void Reset(ref GameData gameData)
        {
            foreach (TFPlayer player in globalPlayers) player.OnGameReset(ref gameData);
        }

        public static void Update(ref GameData gameData)
        {
            foreach (TFPlayer player in globalPlayers) player.OnGameUpdate(ref gameData);
        }

        public static void FixedUpdate(ref GameData gameData)
        {
            foreach (TFPlayer player in globalPlayers) player.OnGameFixedUpdate(ref gameData);
        }

        public static void Dispose(ref GameData gameData)
        {
            foreach (TFPlayer player in globalPlayers.ToArray())
            {
                player.OnDispose(ref gameData);
                DestroyNow(player.instance);
            }
            globalPlayers.Clear();
        }

        /// <summary>The earlier one of two equally near; none on an empty table.</summary>
        public static TFPlayer FindNearestPlayer(Vector3 position) => globalPlayers.MinBy(player => Vector3.Distance(player.transform.position, position));

        /// <summary>Whichever opponent stands nearest steps into the ball's way.</summary>
        internal static void CloseWay(Vector3[] way)
        {
            float Far(TFPlayer player, Vector3 point) => Vector3.Distance(player.transform.position, point);
            TFPlayer guard = globalPlayers.Where(player => !player.our).MinBy(player => way.Min(point => Far(player, point)));
            if (guard != null) guard.place = way.MinBy(point => Far(guard, point));
        }

        /// <summary>The first half of all figures, or the others. Nobody asks yet.</summary>
        public static void GetGroupPlayers(bool our, List<TFPlayer> list)
        {
            int half = globalPlayers.Count / 2;
            list.AddRange(our ? globalPlayers.Take(half) : globalPlayers.Skip(half));
        }

        /// <summary>The lane of a slot: 0 is the middle, 1 and 2 are the sides. (The name is fixed.)</summary>
        public static int IdToCloumn(int id) => id switch { 0 or 3 or 6 or 7 or 10 or 13 => 0, 1 or 4 or 8 or 11 => 1, _ => 2 };

        /// <summary>Whether a slot lies in the player's half.</summary>
        public static bool IdToHalfGround(int id) => id < 7;

        /// <summary>Whether one slot can pass to another.</summary>
        public static bool Match(int from, int to)
        {
            int a = IdToCloumn(from), b = IdToCloumn(to), apart = Math.Abs(from - to);
            bool sameHalf = IdToHalfGround(from) == IdToHalfGround(to);
            if (a == b) return apart == (sameHalf ? 3 : a == 0 ? 1 : 4);
            return a == 0 || b == 0 || (sameHalf ? apart == 1 : apart is 3 or 5);
        }
    }
}
