/*
 * Tests playback with and without a listener. Each test gets its own game and a speaker placed in
 * it; those that set Mixer.Listening pull samples through Hear and measure them with Peak, and the
 * others step the game and read the source's position. Hear moves the sound on, so its calls are
 * also the passing of time and their order matters.
 */
namespace Torvane.Tests;

public sealed class AudioTests : IDisposable
{
    readonly TestGame game = new();
    readonly AudioSource source = new();

    public AudioTests() => new SceneObject("Speaker") { source }.Place();

    public void Dispose()
    {
        // The mixer is static, so listening would otherwise carry over into the next test.
        Mixer.Listening = false;
        game.Dispose();
    }

    /// <summary>What comes out of the speakers, with all that is wanted rendered already.</summary>
    static float[] Hear(double seconds)
    {
        // Two floats for each of 48000 moments a second: 0.1 s makes 9600 floats.
        var output = new float[(int)(seconds * 48000) * 2];
        Mixer.Mix(output);
        return output;
    }

    /// <summary>
    /// Renders to the end beforehand, so what is heard does not depend on how far rendering has
    /// come.
    /// </summary>
    static Sound Ready(string name)
    {
        var sound = SoundLibrary.Load(name);
        if (sound.Data == null || sound.Data.Ready < sound.Data.End)
            sound.Render();
        return sound;
    }

    /// <summary>
    /// Both sides lie in turn, so index 96000 is second 1. An empty span gives 0.
    /// </summary>
    static float Peak(float[] output, double from = 0, double to = double.MaxValue) =>
        output.Where((_, i) => i / 96000.0 >= from && i / 96000.0 < to).Select(Math.Abs).DefaultIfEmpty().Max();

    [Fact]
    public void In_silence_a_clip_still_takes_its_time()
    {
        source.Clip = "test tone";
        source.Play(delay: 0.5f);
        game.Run(1.4);
        Assert.True(source.Playing);
        // 1.4 s less the delay of 0.5 s. The pause keeps this place, and 0.2 s more pass the end
        // of the one-second tone.
        Assert.Equal(0.9f, source.Position, 0.02f);
        source.Pause();
        game.Run(1);
        Assert.False(source.Playing);
        source.Resume();
        Assert.Equal(0.9f, source.Position, 0.02f);
        game.Run(0.2);
        Assert.False(source.Playing);

        source.Pitch = -2;
        source.Play();
        game.Run(0.25);
        // Backwards at double speed, a quarter of a second covers half of the clip.
        Assert.Equal(0.5f, source.Position, 0.02f);
        source.Loop = true;
        game.Run(5);
        Assert.True(source.Playing);
        source.Host.SetActive(false);
        Assert.False(source.Playing);
    }

    [Fact]
    public void A_missing_sound_is_told_of_and_silent()
    {
        // The message must be announced before the sound is asked for.
        game.Expect("no such sound");
        source.Clip = "no such sound";
        source.Play();
        source.PlayOnce(null);
        Assert.False(source.Playing);
    }

    [Fact]
    public void Volumes_act_on_what_sounds_already()
    {
        Mixer.Listening = true;
        source.Clip = Ready("test tone");
        source.Play();
        var full = Peak(Hear(0.1));
        Assert.InRange(full, 0.05f, 0.9f);
        Audio.Sfx.Decibels = -6.02f;
        // Lets the change of volume settle before it is measured; -6.02 dB is a factor of 0.5.
        Hear(0.05);
        Assert.Equal(full / 2, Peak(Hear(0.05)), 0.01f);
        Audio.Sfx.Decibels = -80;
        Hear(0.05);
        // Exactly nothing, where -80 dB by plain reckoning would leave a ten-thousandth. Only 0.3
        // s of the tone have passed, so it has not simply ended.
        Assert.Equal(0, Peak(Hear(0.05)));
    }

    [Fact]
    public void A_loop_follows_its_intro_to_the_sample()
    {
        Mixer.Listening = true;
        var other = new AudioSource { Loop = true, Group = Audio.Bgm };
        new SceneObject("Other") { other }.Place();
        source.Clip = Ready("test intro");
        other.Clip = Ready("test tone");
        var start = Audio.Clock + 0.02;
        source.PlayAt(start);
        // Booked ahead on the audio clock, so the join does not hang on a frame.
        other.PlayAt(start + source.Clip.Seconds);
        var heard = Hear(3.5);
        Assert.Equal(0, Peak(heard, 0, 0.0199));
        Assert.True(Peak(heard, 0.03, 1) > 0.05f);
        Assert.True(Peak(heard, 1.1, 2) > 0.05f);
        // The tone lasts a second and began when the intro ended, so sound this late shows that it
        // loops.
        Assert.True(Peak(heard, 3.1, 3.5) > 0.05f);
    }

    [Fact]
    public void A_loud_effect_pushes_the_music_back_and_a_quiet_one_does_not()
    {
        Mixer.Listening = true;
        var music = new AudioSource { Loop = true, Group = Audio.Bgm, Clip = Ready("test tone") };
        new SceneObject("Music") { music }.Place();
        music.Play();
        var full = Peak(Hear(0.5), 0.4);
        foreach (var (volume, least, most) in new[] { (0.2f, 0.95f, 1.05f), (4, 0.3f, 0.7f) })
        {
            source.PlayOnce(music.Clip, volume);
            Hear(0.3);
            // The effect is stopped and given 0.02 s to fade, so the next 0.01 s hold the music
            // alone, before it has come back up.
            source.Stop();
            Hear(0.02);
            Assert.InRange(Peak(Hear(0.01)) / full, least, most);
        }
        Assert.Equal(full, Peak(Hear(2), 1.8), full * 0.05f);
    }

    [Fact]
    public void Many_at_once_stay_below_the_ceiling()
    {
        Mixer.Listening = true;
        var tone = Ready("test tone");
        for (var i = 0; i < 200; i++)
            source.PlayOnce(tone, 3);
        // One tone alone peaks at 0.05 or more, so 200 at triple volume would add up to at least
        // 30.
        Assert.InRange(Peak(Hear(0.3)), 0.1f, 0.91f);
        source.Stop();
        Hear(0.05);
        Assert.Equal(0, Peak(Hear(0.05)));
    }
}
