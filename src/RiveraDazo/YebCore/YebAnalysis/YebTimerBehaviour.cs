/*
 * Adds up frame times and hands the sum to YebDataGA once it passes SaveOLTEveryTime, then starts
 * again from 0.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>Counts how long is played.</summary>
public class YebTimerBehaviour : Component
{
    float _elpaseTime;

    public override void Update()
    {
        _elpaseTime += Clock.deltaTime;
        if (_elpaseTime <= YebDataGA.SaveOLTEveryTime) return;
        YebDataGA.Instance.AddOnlineTime(_elpaseTime);
        _elpaseTime = 0;
    }
}
