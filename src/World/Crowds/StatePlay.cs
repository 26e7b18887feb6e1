namespace GPUAnimationBaker.Engine;

/// <summary>How a unit plays its baked states: time, what follows what, and attacks that come again.</summary>
static class StatePlay
{
    /// <summary>Moves one unit on by a frame.</summary>
    /// <param name="control">What it plays.</param>
    /// <param name="state">How far.</param>
    /// <param name="states">Those of its kind.</param>
    /// <param name="deltaTime">Seconds.</param>
    /// <param name="shown">For the shader: 1, the way to the next frame, the frame, 0.</param>
    /// <returns>False when it stands still, and <paramref name="shown"/> stays as it was.</returns>
    public static bool Step(ref GpuAnimatorControl control, ref GpuAnimatorStateComponent state, ReadOnlySpan<GpuAnimationData> states, float deltaTime, ref Vector4 shown)
    {
        if ((uint)control.animationID >= (uint)states.Length) return false;
        int next = states[control.animationID].nextStateIndex;
        if (state.stoppedCurrent && next >= 0) SetAnimatorState(ref control, ref state, next, states.Length);
        if (control.useAttackLoopInterval && IsAttacking(control, states))
        {
            control.interval += deltaTime;
            if (control.interval > control.attackLoopInterval)
            {
                // One that leads to no other state rests at its end.
                if (state.currentNormalizedTime >= 1) state.currentNormalizedTime = 0;
                SetAnimatorState(ref control, ref state, control.attackID, states.Length);
                control.interval = 0;
            }
            state.stoppedCurrent = false;
        }
        else if (state.stoppedCurrent) return false;
        shown = UpdateAnimatorState(states[control.animationID], control, ref state, deltaTime);
        return true;
    }

    /// <summary>Also while it waits for the next attack.</summary>
    static bool IsAttacking(in GpuAnimatorControl control, ReadOnlySpan<GpuAnimationData> states) =>
        control.animationID == control.attackID || ((uint)control.attackID < (uint)states.Length && control.animationID == states[control.attackID].nextStateIndex);

    /// <summary>The present state goes on where it is.</summary>
    public static void SetAnimatorState(ref GpuAnimatorControl control, ref GpuAnimatorStateComponent state, int id, int count)
    {
        if ((uint)id >= (uint)count) return;
        if (id != control.animationID) state.currentNormalizedTime = 0;
        control.animationID = id;
        state.stoppedCurrent = false;
    }

    static Vector4 UpdateAnimatorState(in GpuAnimationData data, in GpuAnimatorControl control, ref GpuAnimatorStateComponent state, float deltaTime)
    {
        // Attacks that come again end each time, also where the state goes round by itself.
        bool isRound = data.loop && !(control.useAttackLoopInterval && control.animationID == control.attackID);
        UpdateAnimationNormalizedTime(ref state.currentNormalizedTime, ref state.stoppedCurrent, control.speedFactor, data.nbrOfFramesPerSample, isRound, deltaTime, out float transition, out int frame);
        return new Vector4(1, transition, data.startFrameIndex + frame, 0);
    }

    static void UpdateAnimationNormalizedTime(ref float normalizedTime, ref bool stopped, float speed, int frames, bool isRound, float deltaTime, out float transition, out int frameInState)
    {
        int steps = Math.Max(frames - 1, 1);
        if (!stopped) normalizedTime += speed * deltaTime * GlobalConstants.SampleFrameRate / steps;
        if (isRound) normalizedTime %= 1;
        else if (normalizedTime >= 1)
        {
            normalizedTime = 1;
            stopped = true;
        }
        // The end is the last pair of frames, all the way.
        frameInState = normalizedTime == 1 ? steps - 1 : (int)MathF.Floor(normalizedTime * steps);
        transition = normalizedTime * steps - frameInState;
    }
}
