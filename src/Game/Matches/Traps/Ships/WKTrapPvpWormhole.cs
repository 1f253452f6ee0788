/*
 * Opens a white hole and has the level manager spawn extra waves of enemies from it. Activate
 * reads a JSON text that maps wave names to enemy numbers, opens the hole and asks for each wave;
 * the answers to those requests set when it closes. Show opens the same hole without enemies. Both
 * share one closing timer, which Open cancels and Close starts anew.
 */
using System.Text.Json;

namespace Torvane;

/// <summary>A white hole that lets out the enemies which another player's ship has swallowed.</summary>
public sealed class WKTrapPvpWormhole : Component
{
    const float duration = 4;
    const int MostWaves = 8;

    public SceneObject whitehole;

    Routine closing;

    [Attacks(PvpAttackType.NONE, (int)PvPPlayerData.CustomEventId.OnS15K3Attack)]
    static PvpAttack Attack() =>
        new("wormhole", "txt_attack_pvpwormhole", static _ => TrapManager.instance.Trap<WKTrapPvpWormhole>().Activate("{\"Level1-1\":[0,1,2]}"));

    /// <param name="swallowed">Which enemies of which waves. What another's program has sent and is not that does nothing.</param>
    public void Activate(string swallowed)
    {
        Dictionary<string, List<int>> waves;
        try
        {
            waves = JsonSerializer.Deserialize<Dictionary<string, List<int>>>(swallowed);
        }
        catch (JsonException)
        {
            return;
        }
        // The JSON text "null" parses without an exception but yields null, so the pattern rejects
        // it here together with an empty map and one of more than 8 waves.
        if (waves is not { Count: > 0 and <= MostWaves } || !LevelManager.instanceExists)
            return;
        Open();
        // A wave whose list is null is asked for with an empty one. Each answer restarts the one
        // timer, so the latest counts: 4 seconds if placed, otherwise 0.
        foreach (var (wave, enemies) in waves)
            LevelManager.Instance.SpawnAdditionalWave(wave, Transform, enemies ?? [], false, isPlaced => Close(isPlaced ? duration : 0));
    }

    /// <summary>The hole alone.</summary>
    public void Show(float seconds)
    {
        Open();
        Close(seconds);
    }

    void Open()
    {
        // Without this, a timer left from an earlier opening would shut the hole in the middle of
        // the new one.
        Halt(closing);
        whitehole.SetActive(true);
    }

    void Close(float seconds)
    {
        Halt(closing);
        closing = Run(CloseLater(seconds));
    }

    IEnumerator<Wait> CloseLater(float seconds)
    {
        yield return seconds;
        whitehole.SetActive(false);
    }

    [Template("Traps/WKTrapPvpWormhole")]
    static SceneObject Build()
    {
        var trap = new WKTrapPvpWormhole
        {
            whitehole = new("Hole", active: false)
            {
                new SceneObject("Swirl") { new SpriteRenderer("rivals/traps/white-hole") { Size = new(2.6f), Order = 5 }, new WKSpin { speed = 140 } },
                new Particles("engine/spark")
                {
                    Rate = 40, From = Emitter.Circle(0.4f), Lifetime = (0.5f, 0.9f), Speed = (1.5f, 2.5f),
                    Size = (0.08f, 0.2f), StartColor = Color.Hex("#E8D0FF"), Order = 6,
                },
                new AudioSource { Clip = "Warp In", PlayOnEnabled = true },
            },
        };
        return new("WKTrapPvpWormhole", at: new(0, 4)) { trap, trap.whitehole };
    }
}
