/*
 * Builds the divers and sends them down in an endless loop. Calves puts the component and its
 * inactive calves under one parent, and OnBegin makes the warning line and starts Hunt. Hunt waits
 * out each step before the next, so only one calf is out at a time and a single mark serves all
 * lanes.
 */
namespace Torvane;

/// <summary>Three that dive through the field, one at a time and down a lane that is shown before, and rise again.</summary>
public sealed class BossWorldCup : Component
{
    const int Divers = 3;
    /// <summary>
    /// Sign and Dive are seconds, Low and High heights, Lane the distance between columns. With the
    /// default times a round takes 7.6 + 1.4 + 1.4 + 1.6 + 1.4 + 5 = 18.4 seconds.
    /// </summary>
    const float Sign = 1.4f, Dive = 1.4f, Low = -4.5f, High = 9.8f, Lane = 2.5f;

    /// <summary>Seconds before it comes, down there, and until the next.</summary>
    public float timeDelayAtt = 9, timeDurationAtt = 1.6f, timeNextAtt = 5;
    public SceneObject[] miniBoss = [];

    SceneObject mark;

    /// <summary>The small ones that dive beside the whale.</summary>
    internal static SceneObject Calves()
    {
        // Indices 0, 1 and 2 give the columns -2.5, 0 and 2.5.
        var divers = new BossWorldCup { miniBoss = [.. Enumerable.Range(0, Divers).Select(static i => Calf((i - 1) * Lane))] };
        var all = new SceneObject("Calves") { divers };
        foreach (var calf in divers.miniBoss)
            all.Add(calf);
        return all;
    }

    protected override void OnBegin()
    {
        mark = Warnings.Line(16, Color.Hex("#FF6A5A"), width: 1.1f);
        mark.Place();
        Run(Hunt());
    }

    /// <summary>
    /// The mark was placed by itself, not added to this host, so it has to be removed here; it is
    /// still null if OnBegin never ran.
    /// </summary>
    protected override void OnDestroyed() => mark?.Destroy();

    IEnumerator<Wait> Hunt()
    {
        while (true)
        {
            // The array must be filled before this runs, as Calves does.
            var diver = miniBoss[Rand.Range(0, Math.Min(Divers, miniBoss.Length))];
            // The warning is part of the delay: 9 - 1.4 = 7.6 seconds of quiet, then 1.4 of
            // warning. The delay should therefore not be shorter than Sign.
            yield return timeDelayAtt - Sign;
            mark.Transform.Position = new(diver.Transform.Position.X, 0);
            mark.SetActive(true);
            SoundManager.instance.PlaySoundFx("Warning Tick", 0.6f);
            yield return Sign;
            diver.SetActive(true);
            diver.Transform.MoveYTo(Low, Dive).With(Ease.InOutQuad);
            yield return Dive;
            mark.SetActive(false);
            yield return timeDurationAtt;
            diver.Transform.MoveYTo(High, Dive).With(Ease.InOutQuad);
            yield return Dive;
            // Hidden only after the climb has ended, so its next dive starts from High again.
            diver.SetActive(false);
            yield return timeNextAtt;
        }
    }

    static SceneObject Calf(float x)
    {
        const float Size = 0.3f;
        return new("Calf", Layers.Enemy, at: new(x, High), tag: "Ebull", active: false)
        {
            new WKEnemyController { enemyOld = true, isNotInWave = true, canDie = false, maxHpOnEnable = true, maxHp = 500 },
            new BoxCollider(0.7f, 1.2f),
            new SceneObject("Look", scale: Size)
            {
                Part("zozi-fluke", new(0, 2.2f), 10, 5),
                Part("zozi-fin", new(1.3f, -0.4f), 11, 4), Part("zozi-fin", new(-1.3f, -0.4f), 11, -4, isLeft: true),
                Part("zozi-hull", default, 12, 0),
                new SceneObject("Flag", at: new(0, 0.3f), scale: 1.7f) { new SpriteRenderer { Order = 13 }, new WorldCupFlag() },
            },
        };
    }

    /// <summary>
    /// Swings from -sway to sway and back in 0.8 seconds, ending where it began so that the loop
    /// has no jump. The opposite sign for the left fin mirrors the right one.
    /// </summary>
    static SceneObject Part(string picture, Vector2 at, int order, float sway, bool isLeft = false) => new(picture, at: at)
    {
        new SpriteRenderer("bosses/" + picture) { Order = order, FlipX = isLeft },
        new Animator { new Clip("Swim", 0.8f, loop: true).Turn("", (0, -sway), (0.4f, sway), (0.8f, -sway)) },
    };
}
