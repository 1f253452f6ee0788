/*
 * Listens to Audio.Started and checks when sounds begin and how a looped sound fades. The
 * constructor starts the game and the listener before each test, and Dispose ends the game after
 * it.
 */
namespace Torvane.Tests;

public sealed class AudioComponentTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<(string Name, double At)> heard = [];

    public AudioComponentTests()
    {
        // The sound manager is called up and a frame run before the listener is added, so sounds
        // from that start stay out of the list.
        _ = SoundManager.instance;
        game.Step();
        var start = Time.Now;
        Audio.Started += (sound, _, _) => heard.Add((sound.Name, Time.Now - start));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_sequence_plays_its_steps_in_their_time()
    {
        var calls = 0;
        new SceneObject("Sequence")
        {
            new WKAudioSequence
            {
                steps =
                [
                    new() { clips = ["Unlock"] }, new() { delay = 0.5f, clips = ["Upgrade"], action = () => calls++ },
                    new() { delay = 0.5f, clips = ["Reward"] },
                ],
            },
        }.Place();
        game.Run(1.5);
        Assert.Equal(["Unlock", "Upgrade", "Reward"], heard.Select(h => h.Name));
        // Each delay counts from the step before: 0, then 0.5, then 0.5 + 0.5 = 1.
        Assert.Equal([0, 0.5, 1], heard.Select(h => Math.Round(h.At, 1)));
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_loop_rises_from_where_the_last_one_had_sunk()
    {
        var helper = new WKAudioHelper();
        new SceneObject("Skill") { helper }.Place();
        helper.PlayLoopSfx(0.3f, "Beam");
        var source = helper.Get<AudioSource>();
        game.Run(1);
        Assert.True(source.Playing);
        helper.StopLoopSfx(0.3f);
        game.Run(0.15);
        // Halfway through the fade of 0.3 seconds Playing is already false, although the volume
        // has not reached zero.
        Assert.False(source.Playing);
        Assert.InRange(source.Volume, 0.05f, 0.95f);
        helper.PlayLoopSfx(0.3f, "Black Hole");
        // Longer than the whole fade, so the volume must be at 1 wherever it rose from.
        game.Run(0.4);
        Assert.Equal((1f, "Black Hole"), (source.Volume, source.Clip.Name));
    }
}
