/*
 * Drives the timers once a frame: takes in the waiting ones, updates a copy of the list, then
 * drops those that are done. A timer registered by a callback waits in _timersToAdd until the next
 * Update.
 */
namespace FallingUnblock;

public partial class Timer
{
    public class TimerManager : Component
    {
        internal readonly List<Timer> _timers = new(), _timersToAdd = new();

        internal List<Timer> all => [.. _timers, .. _timersToAdd];

        public override void Update()
        {
            _timers.AddRange(_timersToAdd);
            _timersToAdd.Clear();
            // What a timer calls may end others, or the whole game.
            foreach (Timer timer in _timers.ToArray())
                if (this != null) timer.Update();
            _timers.RemoveAll(timer => timer.isDone);
        }
    }
}
