/*
 * Drives the sound manager inside a simulated game and judges it mainly by the names of the sounds
 * that Audio.Started reports, gathered in heard. xUnit builds the class anew for each test, so
 * each one starts with its own game and an empty list. Time passes through game.Step and game.Run,
 * and the tests place their requests between those calls to probe gaps, bursts and the ends of
 * pieces. Count reads the list and empties it, so an assertion covers what began since the last
 * one; tests that compare heard as a whole must reckon with that.
 */
namespace Torvane.Tests;

public sealed class SoundManagerTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> heard = [];
    readonly SoundManager sounds;

    public SoundManagerTests()
    {
        // The first step runs before the handler is attached, so sounds begun while the game
        // starts up do not get into heard.
        sounds = SoundManager.instance;
        game.Step();
        Audio.Started += (sound, _, _) => heard.Add(sound.Name);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Empties the whole list and not just the entries of this name, so ask about one name per
    /// stretch of time.
    /// </summary>
    int Count(string name)
    {
        var count = heard.Count(n => n == name);
        heard.Clear();
        return count;
    }

    [Fact]
    public void Every_clip_that_the_game_names_can_be_made()
    {
        // The single | binds more tightly than &&, so this means a constant whose name has either
        // prefix. A clip that cannot be loaded gives null, which equals neither true nor false and
        // fails the test.
        foreach (var field in typeof(GAMESTATE).GetFields().Where(f => f.IsLiteral && f.Name.StartsWith("SOUND_") | f.Name.StartsWith("MUSIC_")))
            Assert.Equal(field.Name.StartsWith("MUSIC_"), SoundLibrary.Load((string)field.GetRawConstantValue())?.IsMusic);
        Assert.All(SoundLibrary.All, sound => Assert.InRange(sound.Seconds, 0.01f, 200));
    }

    [Fact]
    public void One_clip_begins_three_times_in_a_frame_and_not_again_within_its_gap()
    {
        for (var i = 0; i < 5; i++)
            sounds.PlaySoundFx("smb_coin");
        Assert.Equal(3, Count("smb_coin"));
        game.Step();
        // The requests come at 0, 0.05 and 0.1 seconds. The second lies inside the gap of 0.1 and
        // is dropped, the third is just past it, hence two starts.
        sounds.PlaySoundFx("smb_coin", dupDelay: 0.1f);
        game.Run(0.05);
        sounds.PlaySoundFx("smb_coin", dupDelay: 0.1f);
        game.Run(0.05);
        sounds.PlaySoundFx("smb_coin", dupDelay: 0.1f);
        Assert.Equal(2, Count("smb_coin"));
        sounds.PlaySoundUI(GAMESTATE.SOUND_CLICK, isLoop: true);
        game.Step();
        // One frame later this request starts no second click, yet its lack of a loop takes effect
        // on the source that is already playing.
        sounds.PlaySoundUI(GAMESTATE.SOUND_CLICK);
        Assert.Equal(1, Count(GAMESTATE.SOUND_CLICK));
        Assert.False(sounds.uiSource.Loop);
    }

    [Fact]
    public void A_burst_plays_one_at_once_and_the_rest_in_their_gaps()
    {
        // With gaps of 0.2 seconds the second start falls before 0.3 and the third after it, so
        // the counts go 1, 2, 3.
        sounds.PlayBurstSfx(["smb_coin"], 3, 0.2f);
        Assert.Single(heard);
        game.Run(0.3);
        Assert.Equal(2, heard.Count);
        game.Run(1);
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void The_switches_silence_their_group_and_are_remembered()
    {
        sounds.SetSoundPref(0);
        sounds.SetMusicPref(0);
        sounds.PlaySoundFx("smb_coin");
        sounds.PlayMusic(GAMESTATE.MUSIC_GAMEPLAY1, true);
        Assert.Equal((0, 0, 0f, 0f), (Count("smb_coin"), sounds.GetSoundPref() + sounds.GetMusicPref(), Audio.Sfx.Volume, Audio.Bgm.Volume));
        sounds.SetSoundPref(1);
        // Values above 1 are held at 1, which is 0 decibels.
        sounds.sfxVolume = 1.7f;
        Assert.Equal((1f, 0f), (sounds.sfxVolume, Audio.Sfx.Decibels));
        sounds.sfxVolume = 0.5f;
        // Half the volume is -40 decibels, far below the -6 that 20 · log10(0.5) would give, so
        // the setting is not a plain factor on the amplitude.
        Assert.Equal(-40, Audio.Sfx.Decibels, 0.01f);
    }

    [Fact]
    public void Each_region_plays_at_its_own_pace()
    {
        // Takes the levels 1, 21, 41 and so on to 181, one from each region of 20 levels. Select
        // is lazy: no music plays until the comparison below walks through paces, one region at a
        // time.
        var paces = Enumerable.Range(0, 10).Select(static region => Region.OfLevel(region * 20 + 1).band).Select(band =>
        {
            Assert.True(band == null || SoundLibrary.Load(band.Own).IsMusic);
            sounds.PlayMusic(GAMESTATE.MUSIC_GAMEPLAY1, true, band);
            Assert.Equal(GAMESTATE.MUSIC_GAMEPLAY1, heard[^1]);
            // 60 / 122 is the length of a beat at 122 beats a minute, about 0.492 seconds. A clip
            // with beats of 0.447 seconds therefore gives 1.1, a tenth faster.
            return MathF.Round(60 / 122f / sounds.musicSource.Clip.BeatSeconds, 2);
        });
        Assert.Equal([1, 0.94f, 0.9f, 0.96f, 1.04f, 0.92f, 1.06f, 1.08f, 1, 1.1f], paces);
    }

    [Fact]
    public void What_is_picked_up_rings_in_the_key_of_the_music()
    {
        List<(string, float)> pitches = [];
        sounds.PlayMusic(GAMESTATE.MUSIC_GAMEPLAY1, true, Region.At(EnvType.Glacier).band);
        // Attached after the music has begun, so that its own start is not in the list. The pitch
        // factor is turned into semitones: 2 semitones are a factor of 2^(2/12), about 1.12, and
        // an unchanged pitch gives 0.
        Audio.Started += (sound, _, pitch) => pitches.Add((sound.Name, MathF.Round(12 * MathF.Log2(pitch))));
        sounds.PlaySoundFx("smb_coin");
        sounds.PlaySoundFx("Enemy_Die");
        Assert.Equal([("smb_coin", 2), ("Enemy_Die", 0)], pitches);
    }

    [Fact]
    public void Menu_music_runs_on_from_screen_to_screen()
    {
        var today = new DateTime(2026, 6, 1);
        // The lambda captures the variable and not its value, so assigning today further down
        // moves the clock for the running game.
        MachineClock.UtcNow = () => today;
        sounds.PlayMenuMusicBg();
        // The second call must leave the running piece alone, or the count would be 2.
        sounds.PlayMenuMusicBg();
        Assert.Equal(1, Count(GAMESTATE.MUSIC_MENU1));
        game.Run(sounds.musicSource.Clip.Seconds + 0.1);
        Assert.Equal([GAMESTATE.MUSIC_MENU2], heard);
        // An unknown name must not stop what is playing.
        sounds.PlayMusic("no such piece", true);
        Assert.True(sounds.musicSource.Playing);
        // Each stop followed by a new request moves on to the next piece: after the second comes
        // "Map", then the first again. With the clock in the Christmas season the same request
        // gives the Noel piece instead.
        sounds.StopMusic();
        sounds.PlayMenuMusicBg();
        sounds.StopMusic();
        sounds.PlayMenuMusicBg();
        today = new(2026, 12, 24);
        sounds.StopMusic();
        sounds.PlayMenuMusicBg();
        Assert.Equal([GAMESTATE.MUSIC_MENU2, "Map", GAMESTATE.MUSIC_MENU1, GAMESTATE.MUSIC_NOEL], heard);
    }

    [Fact]
    public void Every_other_piece_of_a_region_is_its_own_and_none_comes_twice_in_a_row()
    {
        // Level 21 is the first of the second region, whose own piece is "Play Swamp".
        GameManager.levelScene = 21;
        game.Load("Level");
        for (var i = 0; i < 12; i++)
            UIGameplay.instance.PlayMusicBackground();
        heard.RemoveAll(static name => !name.StartsWith("Play "));
        // Even places hold the region's piece and odd ones something else. Neighbours therefore
        // always differ, which also proves that none comes twice in a row.
        Assert.All(heard.Where(static (_, i) => i % 2 == 0), static name => Assert.Equal("Play Swamp", name));
        Assert.All(heard.Where(static (_, i) => i % 2 == 1), static name => Assert.NotEqual("Play Swamp", name));
    }

    [Fact]
    public void No_silence_follows_a_piece_that_ends()
    {
        sounds.PlayMusic(GAMESTATE.MUSIC_DEFEAT, false);
        game.Run(2);
        Assert.Equal(0, Count(GAMESTATE.MUSIC_MENU1));
        // Runs for the full length of the clip on top of the 2 seconds already played, so the
        // piece is surely over and the menu music has taken its place.
        game.Run(sounds.musicSource.Clip.Seconds);
        Assert.Equal(1, Count(GAMESTATE.MUSIC_MENU1));
        sounds.PlayMusic(GAMESTATE.MUSIC_DEFEAT, false);
        // A piece stopped by hand is not one that ended, so nothing may follow it.
        sounds.StopMusic();
        game.Run(1);
        Assert.Equal(0, Count(GAMESTATE.MUSIC_MENU1));
    }

    [Fact]
    public void A_pressed_control_sounds_once_whatever_its_handler_asks_for()
    {
        // The handler asks for the click itself while the switch is being pressed, and still one
        // start is heard. The same call 0.1 seconds later is heard again.
        new SceneObject("Switch") { new Switch(changed: static _ => SoundManager.PlayClick()) }.Place();
        Scenes.Find<Switch>().Click();
        Assert.Equal([GAMESTATE.SOUND_CLICK], heard);
        game.Run(0.1);
        SoundManager.PlayClick();
        Assert.Equal([GAMESTATE.SOUND_CLICK, GAMESTATE.SOUND_CLICK], heard);
    }

    [Fact]
    public void A_boss_brings_his_music_and_takes_it_with_him()
    {
        game.Load("Level");
        game.Run(1);
        string Playing() => sounds.musicSource.Clip.Name;
        Assert.StartsWith("Play ", Playing());
        var boss = new Enemy();
        // Being in aliveBosses is enough to change the music; this enemy is never placed in the
        // scene.
        GameManager.aliveBosses.Add(boss);
        game.Step(2);
        Assert.Equal(GAMESTATE.MUSIC_BOSS_WORLD, Playing());
        GameManager.aliveBosses.Remove(boss);
        // The boss music outlasts its boss: it still plays 2 seconds after the removal and has
        // given way by 4.
        game.Run(2);
        Assert.Equal(GAMESTATE.MUSIC_BOSS_WORLD, Playing());
        game.Run(2);
        Assert.StartsWith("Play ", Playing());
    }
}
