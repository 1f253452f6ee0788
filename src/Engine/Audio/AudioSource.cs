namespace Torvane.Engine;

/// <summary>
/// Plays sounds for its object: one clip of its own, which can be stopped, looped and bent while it plays, and
/// any number of others on top. It falls silent when its object is hidden.
/// </summary>
public sealed class AudioSource : Component
{
    public Sound Clip;

    public AudioGroup Group = Audio.Sfx;

    public bool Loop;

    public bool PlayOnEnabled;

    /// <summary>Everything on this source follows it at once.</summary>
    public float Volume = 1;

    public bool Muted;

    /// <summary>Seconds in which its clip rises when it begins, and fades when it is stopped or replaced: two pieces of music cross.</summary>
    public float FadeIn, FadeOut = 0.01f;

    float pitch = 1;
    Sound playing;
    bool paused, sounded;
    double begunAt, begunFrom;
    int voice = Mixer.None;

    /// <summary>Speed and pitch of its clip. Below 0 it runs backwards.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            if (pitch == value)
                return;
            Seek(Position);
            pitch = value;
            Mixer.Bend(voice, value);
        }
    }

    /// <summary>True while its clip sounds, or would, if anybody heard it.</summary>
    public bool Playing => playing != null && !paused && (Loop || Time.Real < begunAt || !Over);

    /// <summary>Where its clip is, in seconds from the clip's beginning.</summary>
    public float Position
    {
        get
        {
            if (playing == null)
                return 0;
            var at = paused ? begunFrom : begunFrom + Math.Max(0, Time.Real - begunAt) * pitch;
            var length = playing.Seconds;
            return (float)(Loop ? at - Math.Floor(at / length) * length : Math.Clamp(at, 0, length));
        }
    }

    bool Over
    {
        get
        {
            var at = begunFrom + (Time.Real - begunAt) * pitch;
            return pitch < 0 ? at <= 0 : at >= playing.Seconds;
        }
    }

    /// <summary>Starts its clip from the beginning, or, running backwards, from the end; what it played before stops.</summary>
    public void Play(float delay = 0) => Begin(Time.Real + delay, Audio.Clock + delay);

    /// <summary>Starts its clip at an exact time of <see cref="Audio.Clock"/>.</summary>
    public void PlayAt(double clock) => Begin(Time.Real + clock - Audio.Clock, clock);

    /// <summary>Plays a sound on top of what is there; it keeps the pitch that the source has now.</summary>
    public void PlayOnce(Sound sound, float volume = 1)
    {
        if (sound == null || !Host.Active)
            return;
        Audio.Tell(sound, volume * Volume, pitch);
        Mixer.Start(this, sound, volume, pitch, Audio.Clock, 0, own: false);
        sounded = true;
    }

    /// <summary>Ends its clip and everything on top.</summary>
    public void Stop()
    {
        (playing, paused, voice) = (null, false, Mixer.None);
        if (sounded)
            Mixer.Stop(this, FadeOut);
        sounded = false;
    }

    public void Pause()
    {
        if (!Playing)
            return;
        Seek(Position);
        paused = true;
        Mixer.Pause(voice, true);
    }

    public void Resume()
    {
        if (!paused)
            return;
        paused = false;
        begunAt = Time.Real;
        Mixer.Pause(voice, false);
    }

    protected internal override void OnEnabled()
    {
        if (PlayOnEnabled)
            Play();
    }

    protected internal override void OnDisabled() => Stop();

    void Begin(double real, double clock)
    {
        Mixer.Stop(voice, FadeOut);
        (playing, paused, voice) = (null, false, Mixer.None);
        if (Clip == null || !Host.Active)
            return;
        playing = Clip;
        begunAt = real;
        begunFrom = pitch < 0 ? Clip.Seconds : 0;
        Audio.Tell(Clip, Volume, pitch);
        voice = Mixer.Start(this, Clip, 1, pitch, clock, Loop && !Clip.IsMusic ? Math.Max(FadeIn, 0.02f) : FadeIn, own: true);
        sounded = true;
    }

    void Seek(float position) => (begunFrom, begunAt) = (position, Math.Max(begunAt, Time.Real));
}
