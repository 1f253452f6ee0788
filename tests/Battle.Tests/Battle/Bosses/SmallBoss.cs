/*
 * Builds a small boss in code and puts it into the scene, ready for a test to use. Make turns
 * lists of names into part objects under one body, hands these parts to the controller by phase,
 * and adds an Animator with the clips made by Clips. The caller gets the controller back after one
 * frame and finds single parts with Part.
 */
namespace Torvane;

/// <summary>A boss put together from a few words, without pictures: parts by phase, each with its share of the health.</summary>
static class SmallBoss
{
    public static WKBossController Make(float health = 1000, Action<WKBossController> setUp = null, params string[][] phases) => Make(default, health, setUp, phases);

    /// <summary>
    /// With no phases given there are three of one part each. Parts of a fourth phase would be in
    /// childModules but in none of the phase arrays. setUp runs before the boss is placed, so it
    /// can still change the fields it starts with.
    /// </summary>
    public static WKBossController Make(Vector2 at, float health, Action<WKBossController> setUp, params string[][] phases)
    {
        if (phases.Length == 0)
            phases = [["A"], ["B"], ["C"]];
        var all = phases.SelectMany(static names => names).ToArray();
        var hub = new WKAnimEvent();
        var body = new SceneObject("Body") { hub, Clips(phases.Length) };
        WKBaseModule[] Parts(string[] names) => [.. names.Select(name =>
        {
            // The share is split over the parts of all phases: [["A", "B"], ["C"]] gives each a
            // third.
            var part = new WKBaseModule { boss = true, parentHealthShare = 1f / all.Length, burnOnDes = false, canShakeCamOnDead = false };
            body.Add(new SceneObject(name, Layers.Enemy) { part, new CircleCollider(0.5f) });
            return part;
        })];
        // ToArray matters, because Parts adds objects to the body; a lazy query would build them
        // again at each reading.
        var parts = phases.Select(Parts).ToArray();
        var boss = new WKBossController
        {
            boss = true,
            hp = health,
            maxHp = health,
            anim = body.Get<Animator>(),
            phaseShots = [.. phases.Select(static _ => 4)],
            childModules = [.. parts.SelectMany(static phase => phase)],
            phase0Objs = parts[0],
            phase1Objs = parts.ElementAtOrDefault(1) ?? [],
            phase2Objs = parts.ElementAtOrDefault(2) ?? [],
        };
        setUp?.Invoke(boss);
        new SceneObject("Wave") { new SceneObject("Boss", Layers.Enemy, at) { boss, boss.wkBossMove, body } }.Place();
        Frame.Step();
        return boss;
    }

    /// <summary>
    /// Gives null when no part has the name, and the first one when several do.
    /// </summary>
    public static WKBaseModule Part(this WKBossController boss, string name) => Array.Find(boss.childModules, part => part.Host.Name == name);

    static Animator Clips(int phases)
    {
        var clips = new Animator();
        // Four clips a phase match the 4 in phaseShots, from P0_S0 on.
        for (var phase = 0; phase < phases; phase++)
            for (var shot = 0; shot < 4; shot++)
                clips.Add(new Clip($"P{phase}_S{shot}", 10, loop: true));
        foreach (var name in new[] { "P0_S1_Out", "P1_FlyAway", "Die", "P0_Jump", "Intro", "LarvaIntro" })
            clips.Add(new Clip(name, 10));
        return clips;
    }
}
