namespace Torvane.Engine;

/// <summary>One frame of logic, always 1/60 s long. Drawing is apart.</summary>
public static class Frame
{
    /// <summary>Off while the player is in another window.</summary>
    public static bool HasFocus { get; private set; } = true;

    public static void Step()
    {
        Time.NextFrame();
        Input.Step();
        MainThread.Drain();
        Activation.RunBegins();

        Physics.MoveBodies();
        while (Time.NextPhysicsStep())
        {
            Walk(Lookups.PhysicsSteps, static c => c.OnPhysicsStep());
            Physics.Step();
            Activation.RunBegins();
        }
        Time.EndPhysics();

        Pointer.Step();
        Activation.RunBegins();
        Walk(Lookups.Frames, static c => c.OnFrame());
        DelayedCalls.Run();
        Routines.Step(endOfFrame: false);
        Tweens.Step();
        Animators.Step();
        Walk(Lookups.LateFrames, static c => c.OnLateFrame());

        Routines.Step(endOfFrame: true);
        Pools.Step();
        Destruction.Run();
        Scenes.Step();
        LayoutGroup.Step();
    }

    // Between frames answers may be on their way. They are heard before anybody saves, so that nobody keeps a question without its answer.

    /// <summary>The window was minimised, or came back.</summary>
    public static void Pause(bool paused)
    {
        Mixer.Resting = paused;
        MainThread.Drain();
        Lookups.Tell(Hooks.Pause, paused ? static c => c.OnPause(true) : static c => c.OnPause(false));
    }

    public static void Focus(bool focused)
    {
        HasFocus = focused;
        MainThread.Drain();
        Lookups.Tell(Hooks.Focus, focused ? static c => c.OnFocus(true) : static c => c.OnFocus(false));
    }

    /// <summary>The program is about to end: everybody saves now.</summary>
    public static void Quit()
    {
        MainThread.Drain();
        Lookups.Tell(Hooks.Quit, static c => c.OnQuit());
    }

    /// <summary>Empties the engine, as if the program had just begun.</summary>
    public static void Reset()
    {
        HasFocus = true;
        Scenes.Reset();
        Activation.Reset();
        Routines.Reset();
        DelayedCalls.Reset();
        Tweens.Reset();
        Animators.Reset();
        Pointer.Reset();
        Destruction.Reset();
        Pools.Reset();
        Content.ForgetSamples();
        Time.Reset();
        Audio.Reset();
        Platform.Reset();
        Log.Reset();
    }

    static void Walk(Bag<Component> bag, Action<Component> call)
    {
        var end = bag.BeginWalk();
        for (var i = 0; i < end; i++)
        {
            // What was shown in the middle of this walk begins first, and takes part from the next one on.
            if (bag[i] is { begun: true } component)
                Guard.Call(component, call);
        }
        bag.EndWalk();
    }
}
