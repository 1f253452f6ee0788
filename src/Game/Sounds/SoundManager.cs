namespace Torvane;

/// <summary>
/// The one player of sounds: screens and battles name a clip, and it sees to the player's switches, to repeats that come
/// too soon and to too many at once. It outlives scenes.
/// </summary>
public sealed partial class SoundManager : Singleton<SoundManager>
{
    public const float MAX_BGM_MIXER_VOLUME = -2;

    /// <summary>How loud everything is while no battle is paused.</summary>
    public const float MAX_VOLUME = 1;

    const float Silence = -80, ClickGap = 0.02f;
    const string SoundKey = "Sound", MusicKey = "Music";

    public AudioSource musicSource, musicSourceMerged, fxSource, uiSource;
    public AudioGroup mixerGroupSFX = Audio.Sfx, mixerGroupBGM = Audio.Bgm;

    /// <summary>One of them goes with each glitch of a ship.</summary>
    public Sound[] acGlitch = ["Glitch 1", "Glitch 2", "Glitch 3"];

    public bool isPlayingMenu;

    /// <summary>What plays will end, as a fanfare does. No silence follows it.</summary>
    bool isMenuNext;

    /// <summary>False until the first frame.</summary>
    public bool isSfxOn;

    /// <summary>So many of one clip may begin in one frame.</summary>
    public int maxOneShots = 3;

    readonly Dictionary<Sound, int> oneShotCount = [];
    readonly Dictionary<string, double> lastPlayed = [];
    readonly SoundBurst burst = new();
    float _sfxVolume = 1;

    public static SoundManager instance => Instance;

    /// <summary>0 to 1, on a scale of decibels.</summary>
    public float sfxVolume
    {
        get => _sfxVolume;
        set
        {
            _sfxVolume = Math.Clamp(value, 0, 1);
            if (isSfxOn)
                mixerGroupSFX.Decibels = -Silence * _sfxVolume + Silence;
        }
    }

    protected override void OnWake()
    {
        _instance = this;
        Host.Keep();
        musicSource = AddSource(mixerGroupBGM);
        musicSourceMerged = AddSource(mixerGroupBGM);
        musicSourceMerged.Loop = true;
        musicSource.FadeOut = musicSourceMerged.FadeOut = 0.8f;
        fxSource = AddSource(mixerGroupSFX);
        fxSource.FadeOut = 0.4f;
        uiSource = AddSource(mixerGroupSFX);
        ApplySound(GetSoundPref());
        isSfxOn = false;
        ApplyMusic(GetMusicPref());
    }

    protected override void OnBegin() => SetSoundPref(GetSoundPref(), false);

    protected override void OnFrame()
    {
        if (GameManager.Instance != null)
        {
            UpdateIsi();
            FollowBattle();
        }
        else if (sfxVolume <= 0)
            sfxVolume = 1;
        burst.Step();
        if (isMenuNext && !musicSource.Playing)
        {
            isPlayingMenu = false;
            PlayMenuMusicBg();
        }
    }

    protected override void OnLateFrame() => oneShotCount.Clear();

    AudioSource AddSource(AudioGroup group)
    {
        var source = Host.AddComponent<AudioSource>();
        source.Group = group;
        return source;
    }

    public static void PlayClick() => instance.PlaySoundUI(GAMESTATE.SOUND_CLICK);

    /// <summary>
    /// A control was pressed. What it does may ask for a click, too, which is not
    /// heard then, unless the press itself was not: it has just switched the sound on.
    /// </summary>
    public void PlayPress()
    {
        if (uiSource.Volume > 0)
            PlayClick();
    }

    /// <summary>A sound of the screens. One that is no one-shot replaces the one before. The button's click is always short and never doubled.</summary>
    public void PlaySoundUI(string clipName, bool isLoop = false, bool isOneShot = false, float dupDelay = 0)
    {
        if (clipName == GAMESTATE.SOUND_CLICK)
            (dupDelay, isOneShot) = (ClickGap, true);
        if (dupDelay > 0 && CameTooSoon(clipName, dupDelay))
            return;
        var clip = SoundLibrary.Find(clipName);
        if (clip == null)
            return;
        if (isOneShot)
        {
            uiSource.PlayOnce(clip);
            return;
        }
        uiSource.Clip = clip;
        uiSource.Loop = isLoop;
        uiSource.Play();
    }

    public void PlaySoundFx(string clipName, float volume = 1, float dupDelay = 0, float pitch = 1)
    {
        if (WKScreenshotManager.instance == null)
            PlayOneShot(SoundLibrary.Find(clipName), volume, dupDelay, pitch);
    }

    public void PlaySoundFx(SoundEffect spd)
    {
        if (spd != null)
            PlaySoundFx(spd.clips, spd.volume, spd.dupDelay, Rand.Looks.Range(spd.pitchRange.min, spd.pitchRange.max));
    }

    public void PlaySoundFx(Sound clip, float volume = 1, float dupDelay = 0, float pitch = 1) => PlayOneShot(clip, volume, dupDelay, pitch);

    /// <summary>Plays one of the sounds, by chance.</summary>
    public void PlaySoundFx(Sound[] clips, float volume = 1, float dupDelay = 0, float pitch = 1)
    {
        if (clips is { Length: > 0 })
            PlayOneShot(clips[Rand.Looks.Range(0, clips.Length)], volume, dupDelay, pitch);
    }

    public void PlayOneShot(Sound clip, float volume = 1, float dupDelay = 0, float pitch = 1)
    {
        if (!isSfxOn || clip == null || dupDelay > 0 && CameTooSoon(clip.Name, dupDelay))
            return;
        var count = oneShotCount.GetValueOrDefault(clip);
        if (count >= maxOneShots)
            return;
        oneShotCount[clip] = count + 1;
        fxSource.Pitch = clip.Rings && musicSource.Clip is { } music ? pitch * music.Transposed : pitch;
        fxSource.PlayOnce(clip, volume);
    }

    /// <summary>Several in a quick row, the first one at once; a new burst replaces a running one.</summary>
    /// <param name="pitch">The lowest and the highest, or none.</param>
    public void PlayBurstSfx(Sound[] ac, int count = 1, float gap = 0.05f, float[] pitch = null)
    {
        burst.Begin(ac, count, gap, pitch);
        burst.Step();
    }

    /// <summary>Ends all effects, also those that have just begun.</summary>
    public void StopSoundFx()
    {
        fxSource.Loop = false;
        fxSource.Stop();
    }

    /// <summary>Silence: no effect, no screen and no music is heard until somebody begins anew.</summary>
    public void StopAllSound()
    {
        StopSoundFx();
        StopSoundUI();
        StopMusic();
    }

    public void StopSoundUI()
    {
        uiSource.Loop = false;
        uiSource.Stop();
    }

    public int GetSoundPref() => WKEncryptedData.GetInt(SoundKey, 1);

    public int GetMusicPref() => WKEncryptedData.GetInt(MusicKey, 1);

    /// <param name="value">1 on, 0 off.</param>
    public void SetSoundPref(int value, bool save = true)
    {
        if (save)
            WKEncryptedData.SetInt(SoundKey, value);
        ApplySound(value);
    }

    /// <param name="value">1 on, 0 off.</param>
    public void SetMusicPref(int value)
    {
        WKEncryptedData.SetInt(MusicKey, value);
        ApplyMusic(value);
        WKEncryptedData.Save(false, false);
    }

    /// <summary>Called with each hit that an enemy takes.</summary>
    public void IsiCountHit() { }

    void ApplySound(int value)
    {
        isSfxOn = value != 0;
        fxSource.Volume = uiSource.Volume = isSfxOn ? 1 : 0;
        if (isSfxOn)
            sfxVolume = _sfxVolume;
        else
            mixerGroupSFX.Decibels = Silence;
    }

    void ApplyMusic(int value)
    {
        musicSource.Volume = musicSourceMerged.Volume = value != 0 ? 1 : 0;
        mixerGroupBGM.Decibels = value != 0 ? MAX_BGM_MIXER_VOLUME : Silence;
    }

    /// <summary>By the ear's clock: buttons click in a battle that stands still.</summary>
    bool CameTooSoon(string name, float gap)
    {
        if (lastPlayed.TryGetValue(name, out var last) && last > Time.Real - gap + 1e-6)
            return true;
        lastPlayed[name] = Time.Real;
        return false;
    }
}
