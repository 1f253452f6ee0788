/*
 * Runs every template under Hazards/ in turn on one shared battle. The first test collects the
 * names of what appears and demands that each hazard brings a set of its own and that no enemy
 * bullet outlasts it for long. The second lets a `FieldWatch` tell the course of each, with the
 * hazard and after it, and hands the text to `Kept.Check`. Since the field is shared, each turn
 * ends by clearing what the hazard left.
 */
namespace Torvane.Tests;

/// <summary>What makes the field dangerous as long as a wave lasts, or helps.</summary>
public class HazardTests
{
    const int Look = 10; // frames from one look to the next

    [Fact]
    public void Each_brings_something_of_its_own_and_leaves_nothing_deadly_behind()
    {
        using var battle = new ShipGame();
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        Dictionary<string, string> known = [];
        foreach (var template in Content.All("Hazards/").ToArray())
        {
            Rand.Seed(2);
            // What is there before the hazard is taken off again below, so that only its own
            // things are compared.
            var usual = Seen();
            var hazard = template.Make();
            SortedSet<string> brought = [];
            for (var frame = 0; frame < 10 * 60; frame += Look)
            {
                // 600 frames in steps of 10 give 60 looks, so something that comes and goes
                // between two of them is not seen.
                battle.Game.Step(Look);
                brought.UnionWith(Seen());
                // Some help waits until the ship comes for it.
                battle.Gun.Transform.Position = Scenes.FindAll<SpriteRenderer>().Find(static one => one.Host.Name == "Waiting")?.Transform.Position ?? new(0, -4);
            }
            brought.ExceptWith(usual);
            var what = string.Join(", ", brought);
            // The set is sorted, so equal sets give equal text. `TryAdd` runs before the message
            // is put together, which is why `known[what]` is there to be read even when all is
            // well.
            Assert.True(what != "" && known.TryAdd(what, template.Path), $"{template.Path} brings {(what == "" ? "nothing" : $"the same as {known[what]}: {what}")}.");

            hazard.Destroy();
            // Enemies go after the hazard itself, and only then does the wait for the last bullet
            // begin, up to 30 seconds.
            foreach (var guest in GameManager.aliveEnemies.ToArray())
                guest.Kill();
            Assert.True(battle.Game.RunUntil(static () => !Scenes.FindAll<Collider>().Exists(static one => one.Host.Layer == Layers.EnemyBullet), 30),
                $"{template.Path} does not end.");
        }
    }

    /// <summary>Where each strikes, when and how, and what goes on once its wave is over.</summary>
    [Fact]
    public void Each_troubles_the_field_as_it_did()
    {
        using var battle = new ShipGame();
        var watch = new FieldWatch(battle) { SeesHelp = true };
        List<string> found = [];
        foreach (var template in Content.All("Hazards/").OrderBy(static one => one.Path, StringComparer.Ordinal).ToArray())
        {
            var usual = Trouble(template, CampaignDifficulty.Medium);
            found.Add($"{template.Path["Hazards/".Length..]}: {usual}");
            // Crazy gets a line only where its course differs from Medium, so a hazard without one
            // behaves the same on both.
            if (Trouble(template, CampaignDifficulty.Crazy) is var crazy && crazy != usual)
                found.Add($"    on Crazy: {crazy}");
        }
        Kept.Check("Enemies", "hazards", found);

        string Trouble(Template template, int difficulty)
        {
            GameManager.difficultLevelCampaign = difficulty;
            // Brings random numbers, clock and ship to the same start, so that a course does not
            // depend on the hazards before it.
            watch.BeginAnew();
            var hazard = template.Make();
            watch.Run(12);
            // Each living enemy is hit for a tenth of his full health, so that what answers to a
            // hit shows in the 6 seconds after.
            foreach (var enemy in GameManager.aliveEnemies.ToArray()) // some wait for that
                PoolUtils.Spawn<BulletController>("BullPlayer", enemy.centerPos).dmg = enemy.maxHp / 10;
            watch.Run(6);
            // Has to be read before `Begin` below, which forgets all that was noted.
            var course = watch.Tell();
            hazard.Destroy();
            // These 2 seconds are left out of both accounts, so that what was under way at the end
            // is not told as lasting.
            watch.Run(2);
            watch.Begin();
            watch.Run(12);
            course += $" · over: {watch.Sum()}";
            watch.Clear();
            // `Clear` sees to enemies and their bullets only. Drifting help would otherwise be
            // told with the next hazard.
            foreach (var help in Scenes.FindAll<DriftingHelp>())
                help.Host.Destroy();
            return course;
        }
    }

    /// <summary>The pictures and effects that are there.</summary>
    static HashSet<string> Seen() =>
        [.. Scenes.FindAll<SpriteRenderer>().Select(static one => one.Picture?.Path ?? one.Host.Name), .. Scenes.FindAll<Particles>().Select(static one => one.Host.Name)];
}
