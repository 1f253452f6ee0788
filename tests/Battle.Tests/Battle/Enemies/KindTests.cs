/*
 * Flies each kind of enemy twice and reduces each flight to a sorted list of deeds. A kind fails
 * if it does no more than the plain dart, unless it is listed as quiet, or if its second flight
 * differs from its first. Fly runs the flight: its inner Watch looks at the field ten times a
 * second and adds to a score for each deed through Count, and only scores above 4 are named. As
 * the flights share one battle, Fly has to wait at its end until the field and the gun are back to
 * normal.
 */
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>What distinguishes each kind of enemy that the levels know: it comes, and comes again when the same ones are back from the pool.</summary>
public sealed class KindTests : IDisposable
{
    const int Look = 6; // frames from one look to the next

    /// <summary>They show what they can only beside others, to who shoots at them, or after a while.</summary>
    static readonly string[] quiet =
    [
        "acolyte", "beetle", "bomber", "censer", "dread", "horror", "icicle", "manta", "martyr", "minnow", "mirror", "monk", "moth", "nurse", "pane", "phantom", "reveller",
        "tadpole", "usher",
    ];

    static readonly PlayerDebuff[] debuffs = Enum.GetValues<PlayerDebuff>();
    /// <summary>
    /// The gun is put back here before each look, so any distance from it afterwards is a pull.
    /// </summary>
    static readonly Vector2 place = new(0, -4);

    readonly ShipGame battle = new();
    /// <summary>
    /// Filled anew by each Find, so a result holds only until the next call. Don't call Find inside
    /// a loop over its result.
    /// </summary>
    readonly List<Collider> colliders = [];

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Each_has_something_of_its_own_and_does_it_again()
    {
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        // The yardstick: what a dart does is what counts as nothing special.
        var plain = Fly("dart");
        List<string> faults = [];
        foreach (var kind in Chapter.All.SelectMany(static chapter => chapter.Find("kinds") ?? []).Concat(JsonNode.Parse(Content.Text("levels/Kinds.json")).AsObject())
            .Select(static kind => kind.Key))
        {
            // Flown in this order, one right after the other, so the second flight can meet
            // enemies that the first has used.
            var (first, second) = (Fly(kind), Fly(kind));
            if (first == plain && kind != "dart" && !quiet.Contains(kind))
                faults.Add($"A {kind} does nothing but fly in.");
            if (first != second && kind != "drip") // its puddles lie anywhere, and some reach the ship
                faults.Add($"A {kind} does {first}, and later {second}.");
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>Two of them fly in, are hit, and fall. Answers what happened besides.</summary>
    string Fly(string kind)
    {
        // Heat is scored as distance from the default, so what the last flight left would count
        // for this one.
        battle.Ship._temperature = Player.TEMPERATURE_DEFAULT;
        Rand.Seed(3);
        var wave = Waves.Make(battle.Game, Waves.Write($$"""{ "who": "{{kind}}", "form": ["x x"], "at": [1, 3], "path": "drop" }""")).Start();
        Dictionary<string, float> deeds = [];
        Dictionary<Component, Vector2> known = [];
        var begun = Time.Now;
        Watch(3.5);
        // Halfway, each enemy is told that it was hit, to draw out what a kind does only then.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.eFly?.TakeDmg();
        Watch(3.5);
        Fell();
        Watch(1.5);
        // Once more, for those that came out of the fallen or arrived since.
        Fell();
        wave.Host?.Destroy();
        EBull.DestroyAll();
        // Waits, for 8 s at most, until the guns are free and nothing is left on the layer of
        // enemy bullets, so that this flight adds nothing to the next.
        battle.Game.RunUntil(() => !battle.Gun.isFrozen && !Find().Exists(static one => one.Host.Layer == Layers.EnemyBullet), 8);
        foreach (var debuff in debuffs)
            battle.Gun.RemoveDebuff(debuff);
        // Above 4 a deed is no accident. One shot scores 5 and is enough; a single shield scores 1
        // a look and needs five looks, half a second. Sorting makes two flights comparable as
        // text.
        return string.Join(", ", deeds.Where(static deed => deed.Value > 4).Select(static deed => deed.Key).Order());

        void Watch(double seconds)
        {
            for (var frame = 0; frame < seconds * 60; frame += Look)
            {
                battle.Gun.Transform.Position = place;
                battle.Game.Step(Look);
                foreach (var enemy in GameManager.aliveEnemies)
                {
                    var at = enemy.VisualTransform.Position;
                    // A new enemy is only noted. Way is counted from 2 s after the start, so that
                    // flying in is not taken for flying about.
                    if (!known.TryAdd(enemy, at) && Time.Now > begun + 2)
                        Count("fly about", Vector2.Distance(at, known[enemy]));
                    known[enemy] = at;
                    Count("shield", enemy.protectByShield ? 1 : 0);
                }
                // The wave brings two, so a third enemy seen in this flight is company. Known
                // holds shots as well, hence the filter by type.
                Count("bring others", known.Keys.Count(static one => one is Enemy) > 2 ? 1 : 0);
                // Signs and lasting things score at each look, so they must stay a while; a shot
                // scores once, when it is first seen.
                foreach (var one in Find())
                    if (one.Host.Layer == Layers.EnemyBullet)
                        if (one.Host.Tag == Warnings.Tag)
                            Count("give a sign", 1);
                        else if (one.Host.Get<EBull>() is not { } shot)
                            Count("spoil the field", 1);
                        else if (known.TryAdd(shot, default))
                            Count("shoot", 5);
                // Five for each unit of distance, summed over the looks: 0.8 units in all make 4,
                // and more than that counts as a pull.
                Count("pull", 5 * Vector2.Distance(battle.Gun.Transform.Position, place));
                Count("silence the guns", battle.Gun.isFrozen ? 1 : 0);
                Count("heat", MathF.Abs(battle.Ship._temperature - Player.TEMPERATURE_DEFAULT));
            }
        }

        void Count(string deed, float more) => deeds[deed] = deeds.GetValueOrDefault(deed) + more;
    }

    List<Collider> Find()
    {
        colliders.Clear();
        Scenes.FindAll(colliders);
        return colliders;
    }

    /// <summary>
    /// Walks a copy, because a kill can change the list, and looks again at each enemy, as the
    /// death of one may have taken another with it.
    /// </summary>
    static void Fell()
    {
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            if (enemy is { hp: > 0, Host.Active: true })
                enemy.Kill();
    }
}
