namespace Torvane.Engine;

/// <summary>The clocks of the game. All of them count frames, so a battle runs the same at any speed of the machine.</summary>
public static class Time
{
    /// <summary>One frame of logic lasts this long, whatever the screen manages to draw.</summary>
    public const float FrameLength = 1 / 60f;

    /// <summary>How fast the scaled clock runs; 0 stops it.</summary>
    public static float Scale = 1;

    /// <summary>Scaled seconds between two physics steps.</summary>
    public static float PhysicsStep = 0.02f;

    /// <summary>Scaled seconds since the last frame; inside a physics step, the length of that step.</summary>
    public static float Delta { get; private set; }

    public static float UnscaledDelta => FrameLength;

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now => now - Behind * lastStep;

    /// <summary>Seconds since the start, whatever the time scale.</summary>
    public static double Real => (Frame - Behind) * FrameLength;

    /// <summary>Scaled seconds since the scene was loaded.</summary>
    public static double SinceLoad => Now - loadedAt;

    public static long Frame { get; private set; }

    /// <summary>Frames by which the clocks are set back: above 0 only while <see cref="Glide"/> shows what was a moment ago.</summary>
    internal static double Behind { get; set; }

    static double now, lastStep, loadedAt;
    static double physicsDebt;

    internal static void NextFrame()
    {
        Frame++;
        Delta = FrameLength * Math.Max(0, Scale);
        now += lastStep = Delta;
        physicsDebt += Delta;
    }

    /// <summary>True while another physics step is due; <see cref="Delta"/> is then its length.</summary>
    internal static bool NextPhysicsStep()
    {
        var step = Math.Max(PhysicsStep, 0.0005f);
        if (Delta <= 0 || physicsDebt < step - 1e-9)
            return false;
        physicsDebt -= step;
        Delta = step;
        return true;
    }

    internal static void EndPhysics() => Delta = FrameLength * Math.Max(0, Scale);

    internal static void SceneLoaded() => loadedAt = Now;

    internal static void Reset()
    {
        Scale = 1;
        PhysicsStep = 0.02f;
        Delta = 0;
        now = lastStep = loadedAt = physicsDebt = 0;
        Frame = 0;
    }
}
