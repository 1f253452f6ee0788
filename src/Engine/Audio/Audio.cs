namespace Torvane.Engine;

/// <summary>
/// What all sound has in common: the volume of the player's ear, the groups, the clock. Without a device, and without
/// a window, everything plays on in silence: sources still know how long they last.
/// </summary>
public static class Audio
{
    public static readonly AudioGroup Sfx = new("SFX"), Bgm = new("BGM");

    /// <summary>The volume of everything.</summary>
    public static float Volume = 1;

    /// <summary>Hears of each sound that begins, with its volume and pitch.</summary>
    public static event Action<Sound, float, float> Started;

    static Task opening = Task.CompletedTask;

    /// <summary>Seconds on the clock by which <see cref="AudioSource.PlayAt"/> starts sounds.</summary>
    public static double Clock => Mixer.Listening ? Mixer.Clock : Time.Real;

    public static AudioGroup Group(string name) => name == Bgm.Name ? Bgm : name == Sfx.Name ? Sfx : null;

    /// <summary>Looks for the speakers, without keeping anybody waiting. To be called once there is a window.</summary>
    internal static void Open()
    {
        Mixer.Listening = true;
        opening = Task.Run(() =>
        {
            try
            {
                Mixer.Listening = Speaker.Open();
            }
            catch (Exception exception)
            {
                Mixer.Listening = false;
                Log.Warn($"There will be no sound: {exception.Message}");
            }
            if (!Mixer.Listening)
                Mixer.Clear();
        });
    }

    internal static void Shut()
    {
        const int Patience = 1000; // milliseconds; the library waits for ever for a sound server that gives no answer, or went away while it played
        Task.Run(static () =>
        {
            opening.Wait();
            if (Mixer.Listening)
                Speaker.Shut();
        }).Wait(Patience);
        Mixer.Listening = false;
        Mixer.Clear();
    }

    internal static void Reset()
    {
        Mixer.Clear();
        Sfx.Volume = Bgm.Volume = Volume = 1;
        Started = null;
    }

    internal static void Tell(Sound sound, float volume, float pitch) => Started?.Invoke(sound, volume, pitch);
}
