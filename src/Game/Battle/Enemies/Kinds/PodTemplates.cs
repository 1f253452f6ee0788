/*
 * Builds the pods and the hatchlings that come out of them. Both pods go through Build, which
 * bakes the trembling into animation keys and sets up a WKEgg that spawns EnemyHatched; the laid
 * one also gets a Newborn. The hatchlings share one kind, and only the hatched one carries a
 * Newborn.
 */
namespace Torvane;

/// <summary>Pods, and the young spiders that hatch from them.</summary>
static class PodTemplates
{
    /// <summary>
    /// Length of the trembling clip and the middle of the spawn time, which runs from 5.6 to 6.4,
    /// so both move together.
    /// </summary>
    const float Patience = 6;

    [Template("Pools/EnemyPod")]
    static SceneObject Pod() => Build("EnemyPod");

    /// <summary>One that a boss has laid.</summary>
    [Template("Pools/EnemyLaidPod")]
    static SceneObject Laid() => Build("EnemyLaidPod", new Newborn { kind = "pod", leap = 0.3f });

    [Template("Pools/EnemyHatchling")]
    static SceneObject Hatchling() => EnemyTemplates.Build("EnemyHatchling", "hatchling");

    /// <summary>One that came out of a pod, and not with a wave.</summary>
    [Template("Pools/EnemyHatched")]
    static SceneObject Hatched()
    {
        var made = EnemyTemplates.Build("EnemyHatched", "hatchling");
        made.Add(new Newborn { kind = "hatchling" });
        return made;
    }

    /// <summary>It swells and trembles, more and more, until it bursts.</summary>
    static SceneObject Build(string name, Newborn newborn = null)
    {
        // Both are filled inside the setUp callback and added after it, so this needs
        // EnemyTemplates.Build to run setUp before it returns.
        WKEgg egg = null;
        Pod pod = null;
        var made = EnemyTemplates.Build(name, "pod", setUp: enemy =>
        {
            var trembling = new Clip("Drop", Patience);
            var turns = new List<(float, float)> { (0, 0) };
            var sizes = new List<(float, float)> { (0, 1) };
            for (var at = 2.5f; at < Patience; at += 0.08f)
            {
                // Runs from 0 at 2.5 towards 1 at 6. At 4.25 it is 0.5: the turn swings up to 5
                // degrees, and the size is 1.175, give or take 0.05.
                var near = (at - 2.5f) / (Patience - 2.5f);
                turns.Add((at, MathF.Sin(at * 41) * 10 * near));
                sizes.Add((at, 1 + 0.35f * near + 0.05f * MathF.Sin(at * 23)));
            }
            var visual = enemy.wrapper.Find("Visual").Host;
            var anim = new Animator
            {
                new Clip("Ready", 1, loop: true).Turn("", (0, 0)).Scale("", (0, 1)), trembling.Turn("", [.. turns]).Scale("", [.. sizes]),
            };
            visual.Add(anim);
            egg = new()
            {
                anim = anim, speed = 0, spawnTime = [Patience - 0.4f, Patience + 0.4f],
                spawnCount = [2, 2], spawnId = "pod", unitPrefab = Content.Load("Pools/EnemyHatched"),
            };
            pod = new() { enemy = enemy, egg = egg };
        });
        made.Add(egg);
        made.Add(pod);
        if (newborn != null)
            made.Add(newborn);
        return made;
    }
}
